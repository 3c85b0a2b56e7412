import { useState } from 'react'
import type { EventRecord } from '@/features/news/api/events'

type Draw = { events?: EventRecord[]; refetchTry?: number; event?: EventRecord }

const oneOf = <T>(list: T[]) => list[Math.floor(Math.random() * list.length)]

/** One of the events that may be shown as a banner and have a picture for it. Another is drawn at each refresh and when the list changes. */
export function useRandomBanner(events: EventRecord[] | undefined, refetchTry: number) {
  const [draw, setDraw] = useState<Draw>({})
  if (draw.events !== events || draw.refetchTry !== refetchTry) {
    const banners = events?.filter(event => event.show_on_account_page && event.thumbnail) ?? []
    setDraw({ events, refetchTry, event: oneOf(banners) })
  }
  return draw.event
}
