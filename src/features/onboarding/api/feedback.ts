import { apiPost } from '@/core/http/api'

/** What a user has to say about the app. `trigger` names the occasion on which they were asked. */
export const apiFeedbackContent = (platform: string, extra: string, trigger: string) =>
  apiPost('/review', { platform, extra, trigger })
