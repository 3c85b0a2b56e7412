package com.quillorn.widget

import android.app.PendingIntent
import android.appwidget.AppWidgetManager
import android.content.ComponentName
import android.content.Context
import android.content.Intent
import android.content.res.Configuration
import android.graphics.Bitmap
import android.graphics.BitmapFactory
import android.graphics.Canvas
import android.graphics.Path
import android.graphics.Rect
import android.net.Uri
import android.util.Base64
import android.view.View
import android.widget.RemoteViews
import java.text.SimpleDateFormat
import java.util.Date
import java.util.Locale

/** A widget's pictures are sent to the launcher, which takes small ones only. */
internal const val PICTURE_SIDE = 96

/** None also on a phone that has no widgets at all, or none for now: the system raises there. */
internal fun widgetIds(context: Context): IntArray = runCatching {
  AppWidgetManager.getInstance(context).getAppWidgetIds(ComponentName(context, QorWidgetProvider::class.java))
}.getOrDefault(intArrayOf())

/** Shows in each widget what is known by now. */
internal fun drawWidgets(context: Context, ids: IntArray = widgetIds(context)) =
  ids.forEach { AppWidgetManager.getInstance(context).updateAppWidget(it, WidgetViews(context, it).make()) }

/** The link with which a widget opens its settings, for this app alone. */
internal fun settingsLink(context: Context, widgetId: Int): Intent {
  val settings = WidgetStore.of(context).settingsOf(widgetId)
  val address = Uri.parse(
    "qor://?link=multi_login_for_widget&widget_id=$widgetId&userId=${settings.userId}" +
      "&isDetailBalance=${settings.isDetailed}&currency=${settings.currency}&theme=${settings.theme}",
  )
  return Intent(Intent.ACTION_VIEW, address).setPackage(context.packageName).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
}

internal fun roundPicture(picture: Bitmap): Bitmap {
  // A cut leaves a rough edge, which the smaller picture hasn't any more.
  val large = 2 * PICTURE_SIDE
  val round = Bitmap.createBitmap(large, large, Bitmap.Config.ARGB_8888)
  val side = minOf(picture.width, picture.height)
  val left = (picture.width - side) / 2
  val top = (picture.height - side) / 2
  val radius = large / 2f
  Canvas(round).apply {
    clipPath(Path().apply { addCircle(radius, radius, radius, Path.Direction.CW) })
    drawBitmap(picture, Rect(left, top, left + side, top + side), Rect(0, 0, large, large), null)
  }
  return Bitmap.createScaledBitmap(round, PICTURE_SIDE, PICTURE_SIDE, true)
}

/** What one widget shows, in its own theme and in the app's language. */
internal class WidgetViews(private val context: Context, private val widgetId: Int) {
  private val store = WidgetStore.of(context)
  private val settings = store.settingsOf(widgetId)
  private val isKorean = store.language == "ko"

  /** Where the theme follows the phone, the resources do so by themselves, at any time. */
  private val isFixed = settings.theme == "light" || settings.theme == "dark"

  /** Resources in a theme that is fixed. */
  private val own = context.createConfigurationContext(
    Configuration(context.resources.configuration).apply {
      val night = if (settings.theme == "dark") Configuration.UI_MODE_NIGHT_YES else Configuration.UI_MODE_NIGHT_NO
      uiMode = (uiMode and Configuration.UI_MODE_NIGHT_MASK.inv()) or night
    },
  )

  fun make(): RemoteViews {
    val account = store.accounts.find { it.id == settings.userId && !it.isRefused }
    val views = when {
      store.accounts.isEmpty() -> note(text(R.string.qor_widget_sign_in_en, R.string.qor_widget_sign_in_ko))
      account == null -> note(text(R.string.qor_widget_settings_en, R.string.qor_widget_settings_ko))
      else -> card(account.figures)
    }
    if (isFixed) views.setInt(R.id.qor_widget_ground, "setColorFilter", own.getColor(R.color.qor_widget_ground))
    val open = PendingIntent.getActivity(
      context,
      widgetId,
      settingsLink(context, widgetId),
      PendingIntent.FLAG_UPDATE_CURRENT or PendingIntent.FLAG_IMMUTABLE,
    )
    views.setOnClickPendingIntent(R.id.qor_widget, open)
    return views
  }

  private fun text(english: Int, korean: Int) = context.getString(if (isKorean) korean else english)

  private fun viewsOf(layout: Int, fixedLayout: Int) =
    RemoteViews(context.packageName, if (isFixed) fixedLayout else layout)

  private fun RemoteViews.paint(color: Int, vararg texts: Int) {
    if (isFixed) texts.forEach { setTextColor(it, own.getColor(color)) }
  }

  private fun note(text: String) = viewsOf(R.layout.qor_widget_note, R.layout.qor_widget_note_fixed).apply {
    setTextViewText(R.id.qor_widget_text, text)
    paint(R.color.qor_widget_text, R.id.qor_widget_text)
  }

  /** Until the first figures are there, everything but the way to load them is empty. */
  private fun card(figures: Figures?) = viewsOf(R.layout.qor_widget_card, R.layout.qor_widget_card_fixed).apply {
    setTextViewText(R.id.qor_widget_name, figures?.name)
    setTextViewText(R.id.qor_widget_balance, figures?.let(::balanceOf))
    setTextViewText(R.id.qor_widget_time, figures?.let(::timeOf))
    setContentDescription(R.id.qor_widget_reload_sign, text(R.string.qor_widget_reload_en, R.string.qor_widget_reload_ko))
    showPicture(figures?.picture.orEmpty())
    showProfit(figures?.profit)

    paint(R.color.qor_widget_text, R.id.qor_widget_name, R.id.qor_widget_balance)
    paint(R.color.qor_widget_up, R.id.qor_widget_up)
    paint(R.color.qor_widget_down, R.id.qor_widget_down)
    paint(R.color.qor_widget_soft, R.id.qor_widget_level)
    paint(R.color.qor_widget_quiet, R.id.qor_widget_time)
    if (isFixed) {
      for (sign in intArrayOf(R.id.qor_widget_gear, R.id.qor_widget_reload_sign)) {
        setInt(sign, "setColorFilter", own.getColor(R.color.qor_widget_quiet))
      }
    }
    setOnClickPendingIntent(R.id.qor_widget_reload, QorWidgetProvider.reload(context))
  }

  private fun balanceOf(figures: Figures): String? {
    val balance = figures.balance ?: return "-"
    val currency = store.currencyOf(settings.currency) ?: return null
    return if (settings.isDetailed) {
      displayBalance(currency, balance)
    } else {
      displayBalanceShorthand(currency, balance, isKorean)
    }
  }

  private fun timeOf(figures: Figures): String {
    val pattern = text(R.string.qor_widget_time_en, R.string.qor_widget_time_ko)
    // Whatever the phone's language, its months and digits are those of the app.
    val time = SimpleDateFormat(pattern, Locale.ENGLISH).format(Date(figures.loadedAt))
    return text(R.string.qor_widget_updated_en, R.string.qor_widget_updated_ko).replace("{time}", time)
  }

  private fun RemoteViews.showProfit(profit: Double?) {
    val percent = profit?.let(::displayPercent)
    val shown = when {
      percent == null -> null
      !isSomething(percent) -> R.id.qor_widget_level
      percent.startsWith("-") -> R.id.qor_widget_down
      else -> R.id.qor_widget_up
    }
    for (text in intArrayOf(R.id.qor_widget_up, R.id.qor_widget_down, R.id.qor_widget_level)) {
      setViewVisibility(text, if (text == shown) View.VISIBLE else View.GONE)
    }
    if (shown != null) setTextViewText(shown, "$percent%")
  }

  private fun RemoteViews.showPicture(picture: String) {
    val bytes = Base64.decode(picture, Base64.NO_WRAP)
    val bitmap = BitmapFactory.decodeByteArray(bytes, 0, bytes.size)
    when {
      bitmap != null -> setImageViewBitmap(R.id.qor_widget_picture, bitmap)
      isFixed -> setImageViewBitmap(R.id.qor_widget_picture, personInOwnTheme())
      else -> setImageViewResource(R.id.qor_widget_picture, R.drawable.qor_widget_person)
    }
  }

  private fun personInOwnTheme(): Bitmap {
    val bitmap = Bitmap.createBitmap(PICTURE_SIDE, PICTURE_SIDE, Bitmap.Config.ARGB_8888)
    own.getDrawable(R.drawable.qor_widget_person)?.apply { setBounds(0, 0, PICTURE_SIDE, PICTURE_SIDE) }?.draw(Canvas(bitmap))
    return bitmap
  }
}
