import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import { useLeaderBoardFilterStore } from './boardFilters'

/** Narrows the main board and the leagues to the traders whom the user follows. */
export function FollowingSwitch({ isLoading }: { isLoading?: boolean }) {
  const { colors } = useAppTheme()
  const { mainFilters, setLeaderboardFilterOption } = useLeaderBoardFilterStore()
  const { isOnlyFollows = false } = mainFilters

  const toggleOnlyFollowOption = (isOn: boolean) => {
    setLeaderboardFilterOption('main', { ...mainFilters, isOnlyFollows: isOn })
    sendEvent('rank__sort_only_follow', { state: isOn ? 'on' : 'off' })
  }

  return (
    <ZelFlipButton
      defaultText={getMessage('Rank.RankMainLeague.sort.toggle.follows')}
      icon={<Icon name="user" size={12} color={isOnlyFollows ? colors.White : colors.Gray01} />}
      isActive={isOnlyFollows}
      isLoading={isLoading}
      onPress={toggleOnlyFollowOption}
    />
  )
}
