package com.tovrinwallet.storeupdates

import android.app.Activity
import android.content.ComponentCallbacks2
import android.content.res.Configuration
import android.os.Handler
import android.os.Looper
import com.google.android.play.core.appupdate.AppUpdateManager
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.appupdate.AppUpdateOptions
import com.google.android.play.core.install.InstallStateUpdatedListener
import com.google.android.play.core.install.model.AppUpdateType
import com.google.android.play.core.install.model.InstallStatus
import com.google.android.play.core.install.model.UpdateAvailability
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val REQUEST_CODE = 5271

/**
 * Milliseconds to wait before installing an update after the user has left the app. This gives them time to look
 * something up in another app and come back.
 */
private const val INSTALL_DELAY = 30_000L

/**
 * Downloads updates from Google Play while the app is in use. Installing an update closes the app, so the module waits
 * until the user has left it.
 */
class StoreUpdatesModule : Module() {
  private lateinit var store: AppUpdateManager
  private var download: Promise? = null
  private var isVisible = true
  private val main = Handler(Looper.getMainLooper())

  /** Installs the downloaded update, even if it was downloaded during an earlier run of the app. */
  private val install = Runnable {
    store.appUpdateInfo.addOnSuccessListener { info ->
      if (info.installStatus() == InstallStatus.DOWNLOADED && !isVisible) {
        store.completeUpdate()
      }
    }
  }

  private val progress = InstallStateUpdatedListener { state ->
    when (state.installStatus()) {
      InstallStatus.DOWNLOADED -> {
        download?.resolve()
        scheduleInstall()
      }
      InstallStatus.CANCELED -> download?.resolve()
      InstallStatus.FAILED -> download?.reject(CodedException("The update failed with error ${state.installErrorCode()}"))
    }
  }

  private val visibilityCallbacks = object : ComponentCallbacks2 {
    override fun onTrimMemory(level: Int) {
      // From this memory level on, the app is no longer visible. Android also reports lower levels while the app is in
      // the foreground.
      if (level >= ComponentCallbacks2.TRIM_MEMORY_UI_HIDDEN) {
        isVisible = false
        scheduleInstall()
      }
    }

    override fun onConfigurationChanged(newConfig: Configuration) {}

    @Deprecated("Required by the interface")
    override fun onLowMemory() {}
  }

  override fun definition() = ModuleDefinition {
    Name("StoreUpdates")

    OnCreate {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      context.registerComponentCallbacks(visibilityCallbacks)
      store = AppUpdateManagerFactory.create(context)
      store.registerListener(progress)
    }

    OnDestroy {
      appContext.reactContext?.unregisterComponentCallbacks(visibilityCallbacks)
      store.unregisterListener(progress)
    }

    OnActivityEntersForeground { isVisible = true }

    AsyncFunction("isAvailable") { promise: Promise ->
      store.appUpdateInfo
        .addOnSuccessListener { promise.resolve(it.updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE) }
        .addOnFailureListener { promise.reject(CodedException(it)) }
    }

    AsyncFunction("download") { promise: Promise ->
      store.appUpdateInfo
        .addOnSuccessListener { info ->
          try {
            val options = AppUpdateOptions.newBuilder(AppUpdateType.FLEXIBLE).build()
            check(
              info.isUpdateTypeAllowed(AppUpdateType.FLEXIBLE) &&
                store.startUpdateFlowForResult(info, appContext.throwingActivity, options, REQUEST_CODE)
            ) { "The store no longer offers the update" }
            download = promise
          } catch (error: Exception) {
            promise.reject(CodedException(error))
          }
        }
        .addOnFailureListener { promise.reject(CodedException(it)) }
    }

    OnActivityResult { _, answer ->
      if (answer.requestCode == REQUEST_CODE) {
        when (answer.resultCode) {
          Activity.RESULT_OK -> {}
          Activity.RESULT_CANCELED -> download?.resolve()
          else -> download?.reject(CodedException("The store could not start the update"))
        }
      }
    }
  }

  private fun scheduleInstall() {
    main.removeCallbacks(install)
    main.postDelayed(install, INSTALL_DELAY)
  }
}
