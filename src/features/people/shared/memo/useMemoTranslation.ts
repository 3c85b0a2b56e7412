import { useQuery } from '@tanstack/react-query'
import { deviceInfo } from '@/core/device/deviceInfo'
import { translator } from '@/core/device/translator'

// "zh" and "zh-CN" are one language to a reader.
const isSameLanguage = (a: string, b: string) => a.split('-')[0] === b.split('-')[0]

/** A memo in the device's language; nothing for one that is written in it, or couldn't be translated. */
export function useMemoTranslation(memo: string) {
  const target = deviceInfo.locales()[0]?.languageCode ?? ''
  const { data } = useQuery({
    queryKey: ['memoTranslation', target, memo],
    queryFn: ({ signal }) => translator.translate(memo, target, signal),
    enabled: translator.isAvailable && memo !== '' && target !== '',
    staleTime: Infinity,
  })
  return data && !isSameLanguage(data.source, target) ? data.text : ''
}
