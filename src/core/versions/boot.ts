import { KEY_MINIMUM_VERSION, KEY_RECENT_VERSION, KEY_STORE_VERSION } from '@/core/config/constants'
import { apiGet } from '@/core/http/api'
import { kvGetString, kvSetString } from '@/core/storage/store'
import { fetchStoreVersionAndroid } from './playStore'

export type BootInfo = {
  version?: {
    /** The lowest version that the server still accepts. */
    android_minimum?: string
    android_recent?: string
  }
  /** The help page for users without a connected exchange. */
  exchanges_guide_link?: string
}

export const apiFetchBoot = () => apiGet<BootInfo>('/boot')

function keepVersion(key: string, version?: string) {
  if (version && version !== kvGetString(key)) kvSetString(key, version)
}

/** Keeps the versions that the server names; without an answer those of an earlier start stay. */
export async function updateServerVersions() {
  const [boot] = await apiFetchBoot().catch(() => [])
  keepVersion(KEY_MINIMUM_VERSION, boot?.version?.android_minimum)
  keepVersion(KEY_RECENT_VERSION, boot?.version?.android_recent)
}

export const updateStoreVersion = async () =>
  keepVersion(KEY_STORE_VERSION, await fetchStoreVersionAndroid())
