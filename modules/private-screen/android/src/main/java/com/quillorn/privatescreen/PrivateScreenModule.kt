package com.quillorn.privatescreen

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import com.facebook.react.bridge.ReactContext
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val DROPPED_TOUCH = "onDroppedTouch"

/**
 * Keeps what the app shows out of screenshots, recordings and the preview of recent apps, and other apps'
 * windows out of what the user presses.
 */
class PrivateScreenModule : Module() {
  private val guard = TouchGuard { sendEvent(DROPPED_TOUCH) }
  private val reactContext
    get() = appContext.reactContext as? ReactContext

  override fun definition() = ModuleDefinition {
    Name("PrivateScreen")

    Events(DROPPED_TOUCH)

    OnCreate { reactContext?.addExtraWindowEventListener(guard) }

    OnDestroy { reactContext?.removeExtraWindowEventListener(guard) }

    AsyncFunction<Unit, Boolean>("setPrivate") { isPrivate ->
      val window = appContext.currentActivity?.window
      if (isPrivate) window?.addFlags(FLAG_SECURE) else window?.clearFlags(FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<Unit, Boolean>("setGuarded") { isGuarded ->
      appContext.currentActivity?.window?.let(guard::watch)
      guard.isOn = isGuarded
    }.runOnQueue(Queues.MAIN)
  }
}
