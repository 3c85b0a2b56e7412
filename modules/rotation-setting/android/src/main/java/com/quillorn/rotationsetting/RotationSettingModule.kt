package com.quillorn.rotationsetting

import android.database.ContentObserver
import android.os.Handler
import android.os.Looper
import android.provider.Settings
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val CHANGE_EVENT = "onRotationSettingChange"

/** The system's auto-rotate switch: 1 when it is on, 0 when it is off. */
class RotationSettingModule : Module() {
  private val resolver
    get() = (appContext.reactContext ?: throw Exceptions.ReactContextLost()).contentResolver

  private val observer = object : ContentObserver(Handler(Looper.getMainLooper())) {
    override fun onChange(selfChange: Boolean) {
      sendEvent(CHANGE_EVENT, mapOf("rotationSetting" to readSetting()))
    }
  }

  override fun definition() = ModuleDefinition {
    Name("RotationSetting")

    Events(CHANGE_EVENT)

    AsyncFunction<Int>("getRotationSetting") { readSetting() }

    OnStartObserving {
      val setting = Settings.System.getUriFor(Settings.System.ACCELEROMETER_ROTATION)
      resolver.registerContentObserver(setting, false, observer)
    }

    OnStopObserving { stopObserving() }

    // A reload inside the app ends the module without asking its listeners.
    OnDestroy { stopObserving() }
  }

  private fun stopObserving() {
    appContext.reactContext?.contentResolver?.unregisterContentObserver(observer)
  }

  private fun readSetting() =
    Settings.System.getInt(resolver, Settings.System.ACCELEROMETER_ROTATION, 0)
}
