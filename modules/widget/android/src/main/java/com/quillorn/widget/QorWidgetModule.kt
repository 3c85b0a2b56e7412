package com.quillorn.widget

import android.appwidget.AppWidgetManager
import android.content.ComponentName
import android.content.Context
import android.os.Build
import android.util.Log
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the app tells the widgets of its home screen. */
class QorWidgetModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()
  private val store
    get() = WidgetStore.of(context)

  /** The settings that follow are for this widget. */
  private var named: Int? = null

  override fun definition() = ModuleDefinition {
    Name("QorWidget")

    AsyncFunction<Boolean>("requestPinWidget") {
      // Nobody tells of a user who declines, so the launcher's word is the answer.
      Build.VERSION.SDK_INT >= Build.VERSION_CODES.O &&
        AppWidgetManager.getInstance(context)
          .requestPinAppWidget(ComponentName(context, QorWidgetProvider::class.java), null, null)
    }

    Function<Int>("getCountWidgets") { widgetIds(context).size }

    Function("setUserIdForWidget") { widgetId: String, userId: String ->
      named = widgetId.toIntOrNull()?.takeIf { it in widgetIds(context) }
      setUp("userId", userId)
    }
    Function("setDetailBalance") { isDetailed: Boolean -> setUp("isDetailed", isDetailed) }
    Function("setCurrencyForWidget") { symbol: String -> setUp("currency", symbol) }
    Function("setWidgetTheme") { theme: String? -> setUp("theme", theme) }

    Function("setLanguageCodeForWidget") { code: String -> show(store.setLanguage(code)) }
    Function("setLoginAccounts") { accounts: String -> show(store.setAccounts(accounts)) }
    Function("setServerForWidget") { address: String -> show(store.setServer(address)) }

    View(QorWidgetView::class) {
      Prop("widgetId") { view: QorWidgetView, widgetId: String? -> view.widgetId = widgetId }
    }
  }

  private fun setUp(name: String, value: Any?) {
    val widgetId = named ?: return
    store.setUp(widgetId, name, value)
    refresh(intArrayOf(widgetId))
  }

  private fun show(isNews: Boolean) {
    if (isNews) refresh(widgetIds(context))
  }

  private fun refresh(widgetIds: IntArray) {
    if (widgetIds.isEmpty()) return
    // The app tells its language before it draws anything: no widget may keep it from that.
    runCatching {
      drawWidgets(context, widgetIds)
      FiguresService.schedule(context)
    }.onFailure { Log.w("Quillorn", "The widgets could not be drawn", it) }
  }
}
