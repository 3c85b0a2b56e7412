package com.quillorn.widget

import android.security.keystore.KeyGenParameterSpec
import android.security.keystore.KeyProperties
import android.util.Base64
import java.security.KeyStore
import javax.crypto.Cipher
import javax.crypto.KeyGenerator
import javax.crypto.SecretKey
import javax.crypto.spec.GCMParameterSpec

private const val KEYSTORE = "AndroidKeyStore"
private const val ALIAS = "qor_widget"
private const val FIRST_BYTES = 12
private const val TAG_BITS = 128

/** Encrypts with a key that the phone never gives away. */
internal object Vault {
  fun close(text: String): String {
    val cipher = cipher().apply { init(Cipher.ENCRYPT_MODE, key()) }
    return Base64.encodeToString(cipher.iv + cipher.doFinal(text.toByteArray()), Base64.NO_WRAP)
  }

  /** Raises for what another key has closed, or nobody. */
  fun open(closed: String): String {
    val bytes = Base64.decode(closed, Base64.NO_WRAP)
    val start = GCMParameterSpec(TAG_BITS, bytes, 0, FIRST_BYTES)
    val cipher = cipher().apply { init(Cipher.DECRYPT_MODE, key(), start) }
    return String(cipher.doFinal(bytes, FIRST_BYTES, bytes.size - FIRST_BYTES))
  }

  private fun cipher() = Cipher.getInstance("AES/GCM/NoPadding")

  private fun key(): SecretKey {
    val known = KeyStore.getInstance(KEYSTORE).apply { load(null) }.getKey(ALIAS, null)
    return known as? SecretKey ?: newKey()
  }

  private fun newKey(): SecretKey {
    val purposes = KeyProperties.PURPOSE_ENCRYPT or KeyProperties.PURPOSE_DECRYPT
    val spec = KeyGenParameterSpec.Builder(ALIAS, purposes)
      .setBlockModes(KeyProperties.BLOCK_MODE_GCM)
      .setEncryptionPaddings(KeyProperties.ENCRYPTION_PADDING_NONE)
      .build()
    return KeyGenerator.getInstance(KeyProperties.KEY_ALGORITHM_AES, KEYSTORE).apply { init(spec) }.generateKey()
  }
}
