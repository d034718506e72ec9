package com.tovrinwallet.installattribution

import com.tenjin.android.TenjinSDK
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Wraps the parts of Tenjin's SDK that the app needs. Tenjin's own React Native library can't be used, because React
 * Native's codegen rejects it and the build fails.
 */
class InstallAttributionModule : Module() {
  private var tenjin: TenjinSDK? = null

  override fun definition() = ModuleDefinition {
    Name("InstallAttribution")

    Function("initialize") { apiKey: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      tenjin = TenjinSDK.getInstance(context, apiKey)
    }

    Function("setCustomerUserId") { userId: String ->
      tenjin?.setCustomerUserId(userId)
    }

    Function("connect") {
      tenjin?.connect()
    }
  }
}
