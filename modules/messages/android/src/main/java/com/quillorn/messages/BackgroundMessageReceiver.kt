package com.quillorn.messages

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.util.Log
import androidx.lifecycle.Lifecycle
import androidx.lifecycle.ProcessLifecycleOwner
import com.facebook.react.HeadlessJsTaskService

/**
 * Hands every push message that arrives while the app isn't in front to the app's JavaScript, those
 * included that the system shows itself.
 */
class BackgroundMessageReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    val extras = intent.extras ?: return
    // The push service also tells of messages that it has dropped.
    if ((extras.getString("message_type") ?: "gcm") != "gcm") return
    val state = ProcessLifecycleOwner.get().lifecycle.currentState
    if (state.isAtLeast(Lifecycle.State.RESUMED)) return

    val task = Intent(context, BackgroundMessageService::class.java).putExtras(extras)
    try {
      if (context.startService(task) != null) HeadlessJsTaskService.acquireWakeLockNow(context)
    } catch (error: IllegalStateException) {
      // From the background the system lets an app start work only for messages of high priority.
      Log.i("Quillorn", "A background message was left to the system", error)
    }
  }
}
