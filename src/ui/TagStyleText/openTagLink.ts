import { MainTabs, SCREEN } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { supportMessenger } from '@/core/device/supportMessenger'
import { webPage } from '@/core/http/redirectUrl'
import { openIntercom, openWeb } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'

const LINKS: Readonly<Record<string, { event: string; open: () => void } | undefined>> = {
  serviceRule: {
    event: 'tag_style_text__website_service_rule',
    open: () => openWeb(webPage('/terms/terms-and-conditions')),
  },
  privacy: {
    event: 'tag_style_text__website_privacy',
    open: () => openWeb(webPage('/terms/privacy')),
  },
  binance: {
    event: 'tag_style_text__binance_website',
    open: () => openWeb(serviceLinks.binance),
  },
  okex: {
    event: 'tag_style_text__okex_website',
    open: () => openWeb(serviceLinks.okx),
  },
  channelTalk: {
    event: 'tag_style_text_intercom_open',
    open: () => supportMessenger.present(),
  },
  copyTrading: {
    event: 'tag_style_text_intercom_copyTrading_guide',
    open: () => openIntercom(serviceLinks.copyTradingGuides),
  },
  leaderboard: {
    event: 'tag_style_text__leaderboard_pressed',
    open: () => navigate(MainTabs.Leaderboard),
  },
  snsShare: {
    event: 'tag_style_text__sns_share_pressed',
    open: () => navigate(SCREEN.Share),
  },
}

/** What a press on a marked part with a link does: a place that the app knows by name, or a web page. */
export function openTagLink(link: string) {
  const { event, open } = (Object.hasOwn(LINKS, link) && LINKS[link]) || {
    event: 'tag_style_text__default',
    open: () => openWeb(link),
  }
  sendEvent('common__open_url', { type: link })
  sendEvent(event)
  open()
}
