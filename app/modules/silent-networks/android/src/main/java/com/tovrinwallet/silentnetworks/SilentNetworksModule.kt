package com.tovrinwallet.silentnetworks

import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import okhttp3.Protocol

/** Seconds for each address of the server. Where two are dead, the next has its turn before the app gives up. */
private const val LONGEST_CONNECTING = 4L

/** Seconds. The app gives up sooner. */
private const val LONGEST_OPENING = 30L

/** Lets the app get over a network that takes all that is sent and answers nothing, where React Native would wait for ever. */
class SilentNetworksModule : Module() {
  // All modules exist before any of them makes a client of its own.
  init {
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectTimeout(LONGEST_CONNECTING, TimeUnit.SECONDS)
        // HTTP/2 keeps the connection of a request that was given up, and sends all further ones on it, dead or not.
        .protocols(listOf(Protocol.HTTP_1_1))
        .build()
    }
    WebSocketModule.setCustomClientBuilder {
      it.connectTimeout(LONGEST_CONNECTING, TimeUnit.SECONDS)
        // No socket is closed before it is open, and after 64 that don't open no other one begins. An open one may be silent:
        // the limit ends with the opening.
        .callTimeout(LONGEST_OPENING, TimeUnit.SECONDS)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SilentNetworks")
  }
}
