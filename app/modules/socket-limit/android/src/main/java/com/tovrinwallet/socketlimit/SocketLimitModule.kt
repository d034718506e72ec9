package com.tovrinwallet.socketlimit

import com.facebook.react.modules.websocket.WebSocketModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit

/** Seconds. The app gives up sooner. */
private const val LONGEST_OPENING = 30L

/**
 * Ends a socket that doesn't open. React Native would wait for ever where a network takes connections and says nothing, and
 * closes none that is not open yet. After 64 of them no other one begins.
 */
class SocketLimitModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SocketLimit")

    OnCreate {
      // It ends with the opening: an open socket may be silent.
      WebSocketModule.setCustomClientBuilder { it.callTimeout(LONGEST_OPENING, TimeUnit.SECONDS) }
    }
  }
}
