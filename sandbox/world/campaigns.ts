import type { LanguageCode } from '../../src/i18n/languages'
import { daysAgo, part, type World } from './world'

type Campaign = {
  id: string
  name: Record<LanguageCode, string>
  /** What its picture says below the name. */
  line: Record<LanguageCode, string>
  action_type: 'league' | 'deeplink' | 'web' | 'post'
  action: string
  /** The highest comes first, and of two alike the newer. */
  sorting: number
  created_at: string
}

/** A moment as it reads so many hours ahead of Greenwich. */
function dateAt(seconds: number, hours: number) {
  const local = new Date((seconds + hours * 3600) * 1000).toISOString().slice(0, 19)
  return `${local}${hours < 0 ? '-' : '+'}${String(Math.abs(hours)).padStart(2, '0')}:00`
}

/** The open campaigns. As texts their times would put the older one first. */
export const campaigns = part('campaigns', (world): Campaign[] => [
  {
    id: 'find-traders',
    name: { en: 'Find your traders', ko: '추천 트레이더' },
    line: { en: 'See who fits your style', ko: '나에게 맞는 트레이더를 찾아보세요' },
    action_type: 'deeplink',
    action: 'qor://x?link=navigate_screen&route=SuggestedTrader',
    sorting: 5,
    created_at: dateAt(daysAgo(world, 3), 9),
  },
  {
    // The app shows the first of its leagues, whichever is named.
    id: 'grand-prix',
    name: { en: 'Quillorn Grand Prix', ko: '퀼론 그랑프리' },
    line: { en: 'See who leads today', ko: '오늘의 1위는 누구일까요?' },
    action_type: 'league',
    action: 'grand-prix',
    sorting: 5,
    created_at: dateAt(daysAgo(world, 2.8), -8),
  },
])

export const campaignRecord = (world: World, campaign: Campaign, language: LanguageCode) => ({
  ...campaign,
  // Only the picture tells it.
  line: undefined,
  name: campaign.name[language],
  language,
  start_at: dateAt(daysAgo(world, 3), 0),
  end_at: dateAt(daysAgo(world, -20), 9),
  background_color: { dark: '#0b3b5a', light: '#cfe8f5' },
  background_image: `${world.origin}/images/campaigns/${campaign.id}-${language}.svg`,
})
