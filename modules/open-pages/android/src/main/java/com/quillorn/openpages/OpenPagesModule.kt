package com.quillorn.openpages

import android.app.ActivityManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The activity of expo-web-browser with which the task of each in-app page begins. */
private const val PAGE = "expo.modules.webbrowser.BrowserProxyActivity"

/** The web pages that the app has opened lie in tasks of their own, and stay there when the user leaves them. */
class OpenPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("OpenPages")

    AsyncFunction<Unit>("closeAll") {
      val manager = appContext.reactContext?.getSystemService(ActivityManager::class.java)
      for (task in manager?.appTasks.orEmpty()) {
        // One that ends at this moment can't be asked any more.
        runCatching {
          if (task.taskInfo.baseActivity?.className == PAGE) task.finishAndRemoveTask()
        }
      }
    }
  }
}
