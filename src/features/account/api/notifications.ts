import { apiGet, apiPost } from '@/core/http/api'

export const apiGetUnreadNotificationCount = () => apiGet<number>('/notifications/count')

/** News of the trades of one user who is followed; with `all`, of everybody. */
export const apiEditNotification = (change: {
  user_id?: string
  receive_notification: boolean
  all?: boolean
}) => apiPost<{ success: boolean }>('/rnotification', change)
