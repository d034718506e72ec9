package com.tovrinwallet.networktimeouts

import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import okhttp3.Protocol

/**
 * Seconds to wait for a connection to one of the server's IP addresses. If the first two addresses don't respond, there
 * is still time to try a third one before the app's own timeout.
 */
private const val CONNECT_TIMEOUT = 4L

/**
 * Seconds to wait until a WebSocket is open. The app's own timeout is shorter, so this only ends attempts that the app
 * has already given up on.
 */
private const val OPEN_TIMEOUT = 30L

/**
 * Limits how long React Native's HTTP requests and WebSockets take to connect. By default, an IP address that doesn't
 * respond delays a WebSocket by ten seconds, and an HTTP request even longer.
 */
class NetworkTimeoutsModule : Module() {
  // It's early enough to set the timeouts here, because React Native's own modules create their HTTP clients later.
  init {
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectTimeout(CONNECT_TIMEOUT, TimeUnit.SECONDS)
        // Don't use HTTP/2. After a request has timed out, all further requests would reuse its connection, even if
        // that connection is dead.
        .protocols(listOf(Protocol.HTTP_1_1))
        .build()
    }
    WebSocketModule.setCustomClientBuilder {
      it.connectTimeout(CONNECT_TIMEOUT, TimeUnit.SECONDS)
        // React Native can't close a WebSocket that is still connecting, and OkHttp doesn't start another one while 64
        // are connecting. So give up on a WebSocket that takes too long to connect. This timeout no longer applies once
        // the WebSocket is open, even if the server sends nothing for a long time.
        .callTimeout(OPEN_TIMEOUT, TimeUnit.SECONDS)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("NetworkTimeouts")
  }
}
