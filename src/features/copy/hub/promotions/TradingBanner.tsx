/*
 * Chooses what the banner for copiers says and where its button leads. Once the user's record has
 * loaded, three cases are tried in order: no key, no leader to suggest, and a suggested leader.
 * The last two send their event and then navigate, to the leaderboard or straight to that leader.
 */
import { SCREEN } from '@/app/routes'
import { displayPercent } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { textsOf } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { RoleBanner, RoleBannerPlaceholder } from './RoleBanner'
import { useSuggestedLeader } from './useSuggestedLeader'

const text = textsOf('CopyTrading.CopyTradingPromotion')
/**
 * Keyed by the `from` of a suggestion: a bookmarked leader gets the text `banner2`, a recently
 * viewed one `banner3`.
 */
const texts = { bookmark: 'banner2', recent: 'banner3' } as const

/** Invites to copy: a leader whom the user knows, if there is one. */
export const TradingBanner = () => (
  <Loaded load={useMe()} placeholder={<RoleBannerPlaceholder role="copier" />}>
    {me => <Invitation hasKey={Boolean(me.keys?.length)} />}
  </Loaded>
)

function Invitation({ hasKey }: { hasKey: boolean }) {
  // Called before the check for a key, although its result isn't needed without one, because hooks
  // have to run in the same order on each render.
  const suggested = useSuggestedLeader()
  if (!hasKey) {
    return <RoleBanner role="copier" text={text('banner.no.api')} needsExchange />
  }
  // Also the case while it isn't known yet who the user is as a leader, so this general text can
  // give way to a suggestion a moment later.
  if (!suggested) {
    const chooseLeader = () => {
      sendEvent('copytrading_tap__banner_start_btn_pressed')
      navigate(SCREEN.CopyLeaderboard, { showBanner: true })
    }
    return <RoleBanner role="copier" text={text('banner4')} onStart={chooseLeader} />
  }
  const { id, profit, from } = suggested
  const openSuggested = () => {
    sendEvent(`copytrading_tap__banner_${from}_start_btn_pressed`)
    navigate(SCREEN.CopyLeader, { id })
  }
  return (
    <RoleBanner
      role="copier"
      text={text(texts[from], { value: displayPercent(profit) })}
      onStart={openSuggested}
    />
  )
}
