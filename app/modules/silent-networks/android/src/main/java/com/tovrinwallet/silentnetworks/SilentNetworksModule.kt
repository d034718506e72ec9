package com.tovrinwallet.silentnetworks

import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import okhttp3.Protocol

/** Seconds. The app gives up sooner. */
private const val LONGEST_OPENING = 30L

/** Lets the app get over a network that takes all that is sent and answers nothing, where React Native would wait for ever. */
class SilentNetworksModule : Module() {
  // All modules exist before any of them makes a client of its own.
  init {
    // HTTP/2 keeps the connection of a request that was given up, and sends all further ones on it, dead or not.
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().protocols(listOf(Protocol.HTTP_1_1)).build()
    }
    // No socket is closed before it is open, and after 64 that don't open no other one begins. An open one may be silent: the
    // limit ends with the opening.
    WebSocketModule.setCustomClientBuilder { it.callTimeout(LONGEST_OPENING, TimeUnit.SECONDS) }
  }

  override fun definition() = ModuleDefinition {
    Name("SilentNetworks")
  }
}
