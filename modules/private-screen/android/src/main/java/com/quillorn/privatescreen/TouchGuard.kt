package com.quillorn.privatescreen

import android.os.Build.VERSION.SDK_INT
import android.os.Build.VERSION_CODES.S
import android.view.MotionEvent
import android.view.Window
import com.facebook.react.interfaces.ExtraWindowEventListener

/**
 * Takes no touch that has gone through another app's window: what the user sees may be that app's, and what
 * they press ours. From Android 12 on the system sees to that by itself.
 */
internal class TouchGuard(private val onDroppedTouch: () -> Unit) : ExtraWindowEventListener {
  var isOn = false

  fun watch(window: Window) {
    val callback = window.callback ?: return
    if (SDK_INT < S && callback !is GuardedCallback) window.callback = GuardedCallback(callback)
  }

  /** Dialogs have a window of their own. */
  override fun onExtraWindowCreate(window: Window) = watch(window)

  override fun onExtraWindowDestroy(window: Window) {}

  private inner class GuardedCallback(callback: Window.Callback) : PassingCallback(callback) {
    override fun dispatchTouchEvent(event: MotionEvent): Boolean {
      if (isOn && event.flags and MotionEvent.FLAG_WINDOW_IS_OBSCURED != 0) {
        if (event.actionMasked == MotionEvent.ACTION_DOWN) {
          onDroppedTouch()
          return true
        }
        // What began in the open ends without an effect.
        event.action = MotionEvent.ACTION_CANCEL
      }
      return super.dispatchTouchEvent(event)
    }
  }
}
