package com.quillorn.widget

import android.app.Activity
import android.appwidget.AppWidgetManager
import android.content.Intent
import android.os.Bundle

/** Leads from a widget that has just been placed to its settings in the app. The widget is there meanwhile. */
class ConfigureActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val extra = AppWidgetManager.EXTRA_APPWIDGET_ID
    val widgetId = intent.getIntExtra(extra, AppWidgetManager.INVALID_APPWIDGET_ID)
    // Any app may open this.
    if (widgetId in widgetIds(this)) {
      setResult(RESULT_OK, Intent().putExtra(extra, widgetId))
      // The system leaves the first drawing to whoever sets a widget up.
      drawWidgets(this, intArrayOf(widgetId))
      startActivity(settingsLink(this, widgetId))
    }
    finish()
  }
}
