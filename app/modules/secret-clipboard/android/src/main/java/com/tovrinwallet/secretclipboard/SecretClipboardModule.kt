package com.tovrinwallet.secretclipboard

import android.content.ClipData
import android.content.ClipboardManager
import android.content.Context
import android.os.PersistableBundle
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * The value of `ClipDescription.EXTRA_IS_SENSITIVE`, which only newer Android versions define. Older versions ignore
 * it.
 */
private const val IS_SENSITIVE = "android.content.extra.IS_SENSITIVE"

/** Copies a text without showing it in the system's clipboard preview. */
class SecretClipboardModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SecretClipboard")

    AsyncFunction("write") { text: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val clip = ClipData.newPlainText(null, text)
      clip.description.extras = PersistableBundle().apply { putBoolean(IS_SENSITIVE, true) }
      (context.getSystemService(Context.CLIPBOARD_SERVICE) as ClipboardManager).setPrimaryClip(clip)
    }
  }
}
