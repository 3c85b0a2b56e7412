package com.quillorn.privatescreen

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Keeps what the app shows out of screenshots, recordings and the preview of recent apps. */
class PrivateScreenModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PrivateScreen")

    AsyncFunction<Unit, Boolean>("setPrivate") { isPrivate ->
      val window = appContext.currentActivity?.window
      if (isPrivate) window?.addFlags(FLAG_SECURE) else window?.clearFlags(FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
