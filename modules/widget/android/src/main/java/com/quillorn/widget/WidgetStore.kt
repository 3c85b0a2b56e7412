package com.quillorn.widget

import android.content.Context
import android.content.SharedPreferences.OnSharedPreferenceChangeListener
import org.json.JSONArray
import org.json.JSONObject

private const val ACCOUNTS = "accounts"
private const val LANGUAGE = "language"
private const val SERVER = "server"

/** What the service has told of an account. */
internal class Figures(
  val name: String,
  /** In US dollars; nothing where the service doesn't know it. */
  val balance: Double?,
  /** In percent, likewise. */
  val profit: Double?,
  val loadedAt: Long,
  /** The address of the picture, and the picture itself: small, round and written as text. */
  val thumbnail: String,
  val picture: String,
)

/** An account that is signed in on the phone. */
internal data class Account(
  val id: String,
  val token: String,
  val figures: Figures? = null,
  /** The service doesn't take the token any more. */
  val isRefused: Boolean = false,
)

/** How one widget was set up. */
internal class Settings(val userId: String?, val isDetailed: Boolean, val currency: String, val theme: String)

/** All that the widgets keep. Tokens and figures are encrypted, the rest is no secret. */
internal class WidgetStore private constructor(context: Context) {
  private val stored = context.getSharedPreferences("qor_widget", Context.MODE_PRIVATE)
  private var known: List<Account>? = null

  val language get() = stored.getString(LANGUAGE, null) ?: "en"
  val server get() = stored.getString(SERVER, null)

  @get:Synchronized
  val accounts: List<Account>
    get() = known ?: readAccounts().also { known = it }

  // The app tells all three at each start. Each tells whether that was news.

  fun setLanguage(code: String): Boolean {
    if (code == stored.getString(LANGUAGE, null)) return false
    stored.edit().putString(LANGUAGE, code).apply()
    return true
  }

  /** What another server has told isn't worth anything here. */
  @Synchronized
  fun setServer(address: String): Boolean {
    if (address == server) return false
    stored.edit().putString(SERVER, address).apply()
    keep(accounts.map { Account(it.id, it.token) })
    return true
  }

  /** Who is still signed in keeps the last figures; of everybody else nothing stays. */
  @Synchronized
  fun setAccounts(text: String): Boolean {
    val list = JSONArray(text)
    val current = (0 until list.length()).map { list.getJSONObject(it) }
      .map { Account(it.getString("id"), it.optString("accessToken")) }
      .filter { it.token.isNotEmpty() }
    if (current.map { it.id to it.token } == accounts.map { it.id to it.token }) return false
    keep(
      current.map { account ->
        val former = accounts.find { it.id == account.id }
        account.copy(figures = former?.figures, isRefused = former?.token == account.token && former.isRefused)
      },
    )
    return true
  }

  /** Changes an account after a load, unless it was signed out or the server was changed meanwhile. */
  @Synchronized
  fun update(account: Account, calledServer: String, change: (Account) -> Account) {
    if (calledServer != server) return
    if (accounts.none { it.id == account.id && it.token == account.token }) return
    keep(accounts.map { if (it.id == account.id) change(it) else it })
  }

  private fun keep(accounts: List<Account>) {
    known = accounts
    // Waits until it is written: who has signed out leaves nothing, whatever happens to the app next.
    val closed = runCatching { Vault.close(JSONArray(accounts.map(::recordOf)).toString()) }.getOrNull()
    stored.edit().putString(ACCOUNTS, closed).commit()
  }

  private fun readAccounts(): List<Account> {
    val closed = stored.getString(ACCOUNTS, null) ?: return emptyList()
    return runCatching {
      val list = JSONArray(Vault.open(closed))
      (0 until list.length()).map { accountOf(list.getJSONObject(it)) }
    }.getOrElse {
      stored.edit().remove(ACCOUNTS).commit()
      emptyList()
    }
  }

  private fun recordOf(account: Account) = JSONObject().apply {
    put("id", account.id)
    put("token", account.token)
    put("isRefused", account.isRefused)
    account.figures?.let {
      put("name", it.name)
      put("balance", it.balance)
      put("profit", it.profit)
      put("loadedAt", it.loadedAt)
      put("thumbnail", it.thumbnail)
      put("picture", it.picture)
    }
  }

  private fun accountOf(record: JSONObject) = Account(
    record.getString("id"),
    record.getString("token"),
    if (record.has("loadedAt")) {
      Figures(
        record.getString("name"),
        record.numberOf("balance"),
        record.numberOf("profit"),
        record.getLong("loadedAt"),
        record.getString("thumbnail"),
        record.getString("picture"),
      )
    } else {
      null
    },
    record.getBoolean("isRefused"),
  )

  fun settingsOf(widgetId: Int) = JSONObject(stored.getString(nameOf(widgetId), null) ?: "{}").run {
    Settings(
      optString("userId").ifEmpty { null },
      optBoolean("isDetailed"),
      optString("currency").ifEmpty { "usd" },
      optString("theme").ifEmpty { "system" },
    )
  }

  fun setUp(widgetId: Int, name: String, value: Any?) {
    val settings = JSONObject(stored.getString(nameOf(widgetId), null) ?: "{}")
    stored.edit().putString(nameOf(widgetId), settings.put(name, value).toString()).apply()
  }

  fun forget(widgetIds: IntArray) =
    stored.edit().apply { widgetIds.forEach { remove(nameOf(it)) } }.apply()

  private fun nameOf(widgetId: Int) = "widget_$widgetId"

  /** Nothing for a currency that the service hasn't told of yet. */
  fun currencyOf(symbol: String) = stored.getString(currencyName(symbol), null)?.let { currencyOf(JSONObject(it)) }

  fun setCurrency(symbol: String, record: JSONObject) =
    stored.edit().putString(currencyName(symbol), record.toString()).apply()

  private fun currencyName(symbol: String) = "currency_${symbol.uppercase()}"

  /** Tells of each change, on the main thread, until the listener leaves. */
  fun follow(listener: OnSharedPreferenceChangeListener) = stored.registerOnSharedPreferenceChangeListener(listener)

  fun leave(listener: OnSharedPreferenceChangeListener) = stored.unregisterOnSharedPreferenceChangeListener(listener)

  companion object {
    private var only: WidgetStore? = null

    @Synchronized
    fun of(context: Context) = only ?: WidgetStore(context.applicationContext).also { only = it }
  }
}

/** Nothing for null and for what is missing. */
internal fun JSONObject.numberOf(name: String) = optDouble(name).takeIf { it.isFinite() }

/** Half a record would spoil every amount. */
internal fun currencyOf(record: JSONObject): Currency? = runCatching {
  fun decimals(name: String) = record.getJSONObject(name).run { Decimals(getInt("small"), getInt("default")) }
  Currency(
    record.getString("symbol"),
    record.getString("unicode"),
    record.getDouble("value"),
    decimals("balance_decimals"),
    decimals("circle_decimals"),
  ).takeIf { it.value > 0 }
}.getOrNull()
