package com.quillorn.httpclient

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okio.BufferedSink

class HttpClientPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(ClientOfTheApp())
}

/**
 * Every `fetch` of the app's JavaScript goes through this client. Unlike React Native's own it has no
 * cache, which would keep balances on the device in the clear, also for the next account.
 */
private class ClientOfTheApp : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().addInterceptor(SentOnce()).build()
    }
  }
}

/**
 * Left to itself, the client repeats a request whose connection broke before the answer, and so may
 * order twice what was asked for once. It doesn't when the body can be read only once.
 */
private class SentOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: if (request.method == "DELETE") ByteArray(0).toRequestBody() else null
    return chain.proceed(
      if (body == null) request else request.newBuilder().method(request.method, OneShotBody(body)).build()
    )
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
