package com.quillorn.widget

import android.app.job.JobInfo
import android.app.job.JobParameters
import android.app.job.JobScheduler
import android.app.job.JobService
import android.content.ComponentName
import android.content.Context
import android.graphics.Bitmap
import android.graphics.BitmapFactory
import android.net.Uri
import android.os.Build
import android.util.Base64
import java.io.ByteArrayOutputStream
import java.net.HttpURLConnection
import java.net.URL
import kotlin.concurrent.thread
import org.json.JSONArray
import org.json.JSONObject

/** One number for all of the app's jobs: others count theirs from 0. */
private const val JOB = 7_106_001
private const val TIME_OUT = 10_000
private const val LARGEST_PICTURE = 5_000_000

private const val SUCCESS = 200
/** The token isn't signed in any more, isn't one, or its user is gone. */
private val REFUSALS = setOf(5001, 5006, 5013)

/** The app doesn't show pictures from there either. */
private const val BLOCKED_PICTURES = "kakaocdn.net"

/** Loads what the widgets show, as soon as there is a network. */
class FiguresService : JobService() {
  override fun onStartJob(parameters: JobParameters): Boolean {
    thread {
      // What fails leaves the last figures, with their time.
      val unknown = mutableSetOf<String>()
      runCatching { loadAll(unknown) }
      runCatching { drawWidgets(this) }
      jobFinished(parameters, runCatching { isAnyBlank(unknown) }.getOrDefault(false))
    }
    return true
  }

  override fun onStopJob(parameters: JobParameters) = true

  /** Notes the currencies that the service has no rate for. */
  private fun loadAll(unknown: MutableSet<String>) {
    val store = WidgetStore.of(this)
    val server = store.server ?: return
    val widgets = widgetIds(this).map(store::settingsOf)
    widgets.map { it.currency }.distinct().forEach { symbol ->
      runCatching { if (!loadCurrency(store, server, symbol)) unknown += symbol }
    }
    store.accounts.filter { account -> widgets.any { it.userId == account.id } }.forEach { account ->
      runCatching { loadFigures(store, server, account) }
    }
  }

  /** What lacks its figures altogether can't wait for the next half hour, unless they wouldn't come sooner. */
  private fun isAnyBlank(unknown: Set<String>): Boolean {
    val store = WidgetStore.of(this)
    return widgetIds(this).map(store::settingsOf).any { settings ->
      val account = store.accounts.find { it.id == settings.userId && !it.isRefused }
      val lacksRate = store.currencyOf(settings.currency) == null && settings.currency !in unknown
      account != null && (account.figures == null || lacksRate)
    }
  }

  /** Whether the service has told a rate. A refusal, and half a record, leave the last one. */
  private fun loadCurrency(store: WidgetStore, server: String, symbol: String): Boolean {
    val answer = ask("$server/currency/${Uri.encode(symbol)}", store.language)
    val data = answer.opt("data")
    val record = if (data is JSONArray) data.optJSONObject(0) else data as? JSONObject
    if (record == null || currencyOf(record) == null) return false
    store.setCurrency(symbol, record)
    return true
  }

  private fun loadFigures(store: WidgetStore, server: String, account: Account) {
    val answer = ask("$server/widget/me", store.language, account.token)
    val status = answer.optInt("status")
    if (status in REFUSALS) store.update(account, server) { Account(it.id, it.token, isRefused = true) }
    if (status != SUCCESS) return
    val data = answer.getJSONObject("data")
    val thumbnail = data.textOf("thumbnail")
    val former = account.figures?.takeIf { it.thumbnail == thumbnail && it.picture.isNotEmpty() }
    val figures = Figures(
      data.textOf("name"),
      data.numberOf("balance"),
      data.numberOf("daily_profit"),
      System.currentTimeMillis(),
      thumbnail,
      former?.picture ?: runCatching { loadPicture(thumbnail) }.getOrDefault(""),
    )
    store.update(account, server) { it.copy(figures = figures, isRefused = false) }
  }

  private fun loadPicture(address: String): String {
    if (address.isEmpty() || BLOCKED_PICTURES in address) return ""
    val bytes = open(address).bytes(LARGEST_PICTURE)
    val options = BitmapFactory.Options().apply { inJustDecodeBounds = true }
    val decode = { BitmapFactory.decodeStream(bytes.inputStream(), null, options) }
    decode()
    options.inSampleSize = maxOf(1, minOf(options.outWidth, options.outHeight) / PICTURE_SIDE)
    options.inJustDecodeBounds = false
    val picture = decode() ?: return ""
    val text = ByteArrayOutputStream()
    roundPicture(picture).compress(Bitmap.CompressFormat.PNG, 100, text)
    return Base64.encodeToString(text.toByteArray(), Base64.NO_WRAP)
  }

  companion object {
    fun schedule(context: Context) {
      scheduler(context).schedule(job(context).build())
    }

    /** For a press: Battery Saver holds back every other job. The system takes only so many of these. */
    fun scheduleAtOnce(context: Context) {
      val isTaken = Build.VERSION.SDK_INT >= Build.VERSION_CODES.S &&
        scheduler(context).schedule(job(context).setExpedited(true).build()) == JobScheduler.RESULT_SUCCESS
      if (!isTaken) schedule(context)
    }

    private fun scheduler(context: Context) = context.getSystemService(Context.JOB_SCHEDULER_SERVICE) as JobScheduler

    private fun job(context: Context) = JobInfo.Builder(JOB, ComponentName(context, FiguresService::class.java))
      .setRequiredNetworkType(JobInfo.NETWORK_TYPE_ANY)
  }
}

/** Null comes as the text "null" otherwise. */
private fun JSONObject.textOf(name: String) = if (isNull(name)) "" else optString(name)

private fun ask(address: String, language: String, token: String? = null): JSONObject {
  val connection = open(address).apply {
    // It would carry the token along.
    instanceFollowRedirects = false
    setRequestProperty("Language", language)
    setRequestProperty("Content-Type", "application/json")
    setRequestProperty("mobile-os", "android")
    if (token != null) setRequestProperty("Access-Token", token)
  }
  return JSONObject(String(connection.bytes()))
}

private fun open(address: String) = (URL(address).openConnection() as HttpURLConnection).apply {
  connectTimeout = TIME_OUT
  readTimeout = TIME_OUT
}

private fun HttpURLConnection.bytes(most: Int = Int.MAX_VALUE): ByteArray = try {
  check(responseCode == SUCCESS && contentLength <= most)
  inputStream.use { it.readBytes() }
} finally {
  disconnect()
}
