package com.quillorn.openingintent

import android.app.Activity
import android.content.Context
import android.content.Intent
import android.os.Bundle
import android.provider.Settings
import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityHandler
import expo.modules.core.interfaces.ReactActivityLifecycleListener

private const val TASK = "task"

/**
 * The system may end the app in the background and keep its task. The next start of that task brings its
 * very first intent again, and right after it the link or the tap that the user opens the app with.
 */
class OpeningIntentPackage : Package {
  override fun createReactActivityHandlers(activityContext: Context): List<ReactActivityHandler> =
    listOf(RepeatedIntent())

  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(EarlyIntent())
}

/** Forgets the first intent of a task that has begun before. */
private class RepeatedIntent : ReactActivityHandler {
  override fun onDidCreateReactActivityDelegateNotification(activity: ReactActivity, delegate: ReactActivityDelegate?) {
    val stored = activity.getSharedPreferences("opening_intent", Context.MODE_PRIVATE)
    // The system numbers its tasks anew each time the phone starts.
    val starts = Settings.Global.getInt(activity.contentResolver, Settings.Global.BOOT_COUNT, 0)
    val task = "$starts/${activity.taskId}"
    if (stored.getString(TASK, null) == task) {
      activity.intent = Intent(Intent.ACTION_MAIN)
    } else {
      stored.edit().putString(TASK, task).apply()
    }
  }
}

/** Keeps an intent that comes before React runs, which would be lost. */
private class EarlyIntent : ReactActivityLifecycleListener {
  private var tap: Intent? = null

  override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
    // Asked only about what React hasn't taken.
    (activity as ReactActivity).addOnNewIntentListener { intent ->
      // A link is looked for in the activity's own intent.
      if (intent.data == null) tap = intent else activity.intent = intent
    }
  }

  override fun onResume(activity: Activity) {
    tap?.let { (activity as ReactActivity).onNewIntent(it) }
    tap = null
  }
}
