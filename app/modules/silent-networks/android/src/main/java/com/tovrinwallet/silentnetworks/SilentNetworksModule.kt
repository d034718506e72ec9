package com.tovrinwallet.silentnetworks

import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import okhttp3.Protocol

/**
 * Seconds for each address of the server. After two dead addresses, there is still time to try a third one before the
 * app gives up.
 */
private const val CONNECT_TIMEOUT = 4L

/** Seconds. The app gives up earlier than this. */
private const val OPEN_TIMEOUT = 30L

/**
 * On a network that accepts connections but never answers, React Native would wait forever. These limits let the app
 * recover.
 */
class SilentNetworksModule : Module() {
  // This is early enough, because all modules are created before any of them creates an HTTP client.
  init {
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectTimeout(CONNECT_TIMEOUT, TimeUnit.SECONDS)
        // With HTTP/2, all further requests would reuse the connection of a request that has timed out, even if that
        // connection is dead.
        .protocols(listOf(Protocol.HTTP_1_1))
        .build()
    }
    WebSocketModule.setCustomClientBuilder {
      it.connectTimeout(CONNECT_TIMEOUT, TimeUnit.SECONDS)
        // OkHttp can't close a socket that is still opening, and doesn't start another one while 64 are opening. This
        // limit only applies until the socket is open. After that, it may stay silent.
        .callTimeout(OPEN_TIMEOUT, TimeUnit.SECONDS)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SilentNetworks")
  }
}
