import { apiGet } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

export const apiGetNonMaskedProfile = (userId: string) =>
  apiGet<{ balance: number; earning: number }>(`/user/masked/${pathValue(userId)}`)
