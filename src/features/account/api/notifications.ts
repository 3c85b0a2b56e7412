import { apiGet } from '@/core/http/api'

export const apiGetUnreadNotificationCount = () => apiGet<number>('/notifications/count')
