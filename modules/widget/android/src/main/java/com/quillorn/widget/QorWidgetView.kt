package com.quillorn.widget

import android.appwidget.AppWidgetManager
import android.content.Context
import android.content.SharedPreferences
import android.content.SharedPreferences.OnSharedPreferenceChangeListener
import android.util.Log
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.views.ExpoView

/** A widget drawn inside the app: the one that is named, or the first. */
class QorWidgetView(context: Context, appContext: AppContext) :
  ExpoView(context, appContext), OnSharedPreferenceChangeListener {
  override val shouldUseAndroidLayout = true

  var widgetId: String? = null
    set(id) {
      field = id
      if (isAttachedToWindow) draw()
    }

  override fun onAttachedToWindow() {
    super.onAttachedToWindow()
    WidgetStore.of(context).follow(this)
    draw()
  }

  override fun onDetachedFromWindow() {
    WidgetStore.of(context).leave(this)
    super.onDetachedFromWindow()
  }

  /** New figures, a sign-out or other settings: what stands here has to follow, as on the home screen. */
  override fun onSharedPreferenceChanged(stored: SharedPreferences, name: String?) = draw()

  private fun draw() {
    removeAllViews()
    runCatching {
      val shown = widgetId?.toIntOrNull() ?: widgetIds(context).firstOrNull() ?: AppWidgetManager.INVALID_APPWIDGET_ID
      // The image views that an activity makes refuse what a widget sends them.
      addView(WidgetViews(context, shown).make().apply(context.applicationContext, this))
    }.onFailure { Log.w("Quillorn", "A widget could not be drawn in the app", it) }
  }
}
