package com.quillorn.messages

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import me.leolin.shortcutbadger.ShortcutBadger

private const val COUNT = "count"

/** The number on the app's icon. It is kept, since each background message may start a new process. */
class LauncherBadgeModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()
  private val stored
    get() = context.getSharedPreferences("launcher_badge", Context.MODE_PRIVATE)

  override fun definition() = ModuleDefinition {
    Name("LauncherBadge")

    AsyncFunction("setCount") { count: Int -> show(count) }

    AsyncFunction<Unit>("raise") { show(stored.getInt(COUNT, 0) + 1) }
  }

  private fun show(count: Int) {
    stored.edit().putInt(COUNT, count).apply()
    // Many launchers take no number; they mark the icon by themselves.
    ShortcutBadger.applyCount(context, count)
  }
}
