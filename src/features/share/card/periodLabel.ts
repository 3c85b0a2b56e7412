import { getMessage } from '@/i18n/getMessage'
import type { SnsCardPeriod } from './settings'

export const periodLabel = (period: SnsCardPeriod) =>
  period === '1000'
    ? getMessage('LastDatePicker.item.all.text')
    : getMessage('LastDatePicker.item.text', { day: period })
