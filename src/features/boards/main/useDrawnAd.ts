import { useState } from 'react'
import { useCacheGetAd } from '../queries/ads'

/** The first ad, until another one is drawn at random. */
export function useDrawnAd() {
  const { data: ads = [] } = useCacheGetAd(true)
  const [drawnId, setDrawnId] = useState<string>()
  const draw = () => setDrawnId(ads[Math.floor(Math.random() * ads.length)]?.id)
  return [ads.find(({ id }) => id === drawnId) ?? ads[0], draw] as const
}
