package com.quillorn.widget

import android.app.PendingIntent
import android.appwidget.AppWidgetManager
import android.appwidget.AppWidgetProvider
import android.content.Context
import android.content.Intent

private const val RELOAD = "com.quillorn.widget.RELOAD"

/** Hears from the system of the widgets on the home screen, every half an hour as well. */
class QorWidgetProvider : AppWidgetProvider() {
  override fun onReceive(context: Context, intent: Intent) {
    if (intent.action == RELOAD) FiguresService.scheduleAtOnce(context) else super.onReceive(context, intent)
  }

  override fun onUpdate(context: Context, manager: AppWidgetManager, widgetIds: IntArray) {
    drawWidgets(context, widgetIds)
    FiguresService.schedule(context)
  }

  override fun onDeleted(context: Context, widgetIds: IntArray) = WidgetStore.of(context).forget(widgetIds)

  companion object {
    /** For a press on a widget. */
    fun reload(context: Context): PendingIntent = PendingIntent.getBroadcast(
      context,
      0,
      Intent(context, QorWidgetProvider::class.java).setAction(RELOAD),
      PendingIntent.FLAG_IMMUTABLE,
    )
  }
}
