import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { useLeagueJoin, type LeagueJoinProps } from './useLeagueJoin'

type Props = LeagueJoinProps & {
  text?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Joins a league by a pressable whose whole look is the caller's. */
export function LeagueJoinButton2({ text, containerStyle, textStyle, ...league }: Props) {
  const { colors } = useAppTheme()
  const { isJoining, press } = useLeagueJoin(league)
  return (
    <Pressable
      hitSlop={5}
      activeOpacity={0.6}
      disabled={league.hasJoined}
      onPress={press}
      aria-label={text}
      aria-busy={isJoining}
      style={containerStyle}
    >
      {isJoining ? (
        <Loading isLoading size={14} color={colors.White} />
      ) : (
        <Text style={textStyle}>{text}</Text>
      )}
    </Pressable>
  )
}
