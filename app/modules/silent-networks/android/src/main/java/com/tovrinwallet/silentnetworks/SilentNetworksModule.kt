package com.tovrinwallet.silentnetworks

import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import okhttp3.Protocol

/** Seconds for each address of the server. After two dead ones there is still time for a third before the app gives up. */
private const val CONNECT_TIMEOUT = 4L

/** Seconds. The app gives up sooner. */
private const val OPEN_TIMEOUT = 30L

/**
 * React Native waits for ever on a network that accepts connections and never answers. With these limits the app gets over
 * it.
 */
class SilentNetworksModule : Module() {
  // All modules exist before any of them makes a client of its own.
  init {
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectTimeout(CONNECT_TIMEOUT, TimeUnit.SECONDS)
        // HTTP/2 would send all further requests on the connection of one that was given up, dead or not.
        .protocols(listOf(Protocol.HTTP_1_1))
        .build()
    }
    WebSocketModule.setCustomClientBuilder {
      it.connectTimeout(CONNECT_TIMEOUT, TimeUnit.SECONDS)
        // OkHttp closes no socket before it is open, and begins none while 64 are still opening. The limit is for the
        // opening alone: an open socket may be silent.
        .callTimeout(OPEN_TIMEOUT, TimeUnit.SECONDS)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SilentNetworks")
  }
}
