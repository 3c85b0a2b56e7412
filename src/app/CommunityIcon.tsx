import { createRef } from 'react'
import { View } from 'react-native'
import { SECOND } from '@/core/config/time'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { TooltipIDs } from '@/ui/ZelToolTipAutoWrapper/toolTips'
import {
  ZelToolTipAutoWrapper,
  type ToolTipAutoHandle,
} from '@/ui/ZelToolTipAutoWrapper/ZelToolTipAutoWrapper'
import type { TabIconProps } from './TabBar'

const promotion = createRef<ToolTipAutoHandle>()

/** A press on the tab beside the icon counts as one on the icon. */
export const dismissPromotion = () => promotion.current?.handleTouchView()

/** The icon of the community tab, which tells once that likes and posts earn points. */
export function CommunityIcon({ isFocused, isAtStart }: TabIconProps) {
  const { colors } = useAppTheme()
  if (isFocused) return <Icon name="chats-circle" filled color={colors.Gray01} />
  // The hint would lie over the buttons at the end of a form.
  if (!isAtStart) return <Icon name="chats-circle" color={colors.Gray02} />
  return (
    <ZelToolTipAutoWrapper
      ref={promotion}
      id={TooltipIDs.TimelinePromotion}
      type="LP"
      content={getMessage('Tooltip.timelinePromotion')}
      duration={10 * SECOND}
    >
      <View>
        <Icon name="chats-circle" color={colors.Gray02} />
      </View>
    </ZelToolTipAutoWrapper>
  )
}
