package com.quillorn.openingintent

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class OpeningIntentModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("OpeningIntent")

    Function<Unit>("forget") { appContext.currentActivity?.intent = Intent(Intent.ACTION_MAIN) }
  }
}
