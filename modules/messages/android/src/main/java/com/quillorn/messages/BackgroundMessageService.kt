package com.quillorn.messages

import android.content.Intent
import com.facebook.react.HeadlessJsTaskService
import com.facebook.react.bridge.Arguments
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.google.firebase.messaging.RemoteMessage

private const val TIME_OUT = 30_000L

class BackgroundMessageService : HeadlessJsTaskService() {
  override fun getTaskConfig(intent: Intent?): HeadlessJsTaskConfig? {
    val message = RemoteMessage(intent?.extras ?: return null)
    val fields = Arguments.createMap().apply {
      putString("messageId", message.messageId)
      message.notification?.let { shown ->
        putMap(
          "notification",
          Arguments.createMap().apply {
            putString("title", shown.title)
            putString("body", shown.body)
            putMap("android", Arguments.createMap().apply { putString("channelId", shown.channelId) })
          }
        )
      }
      putMap(
        "data",
        Arguments.createMap().apply { message.data.forEach { (name, value) -> putString(name, value) } }
      )
    }
    return HeadlessJsTaskConfig("BackgroundMessage", fields, TIME_OUT, true)
  }
}
