import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openIntercom } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useHelpPress } from '@/ui/shared/useHelpPress'
import { Text } from '@/ui/Text/Text'

const open = () => {
  sendEvent('copytrading_tap__mine_faq_button_pressed')
  openIntercom(serviceLinks.copyTradingGuides)
}

/** Ends an own page: the way to the questions that others have asked about copying. */
export function QuestionsRow({ question, title }: { question: string; title: string }) {
  const help = useHelpPress(open)
  return (
    <Pressable
      role="link"
      activeOpacity={0.6}
      onPress={help.onPress}
      aria-busy={help.isOpening}
      style={styles.row}
    >
      <QuestionsDrawing />
      <View style={styles.texts}>
        <Text font="caption1" color="Gray02">
          {question}
        </Text>
        <View style={styles.title}>
          <Text font="bodyMedium2_Bold">{title}</Text>
          {help.isOpening ? <Loading isLoading size={14} /> : <Icon name="arrow-right" size={14} />}
        </View>
      </View>
    </Pressable>
  )
}

function QuestionsDrawing() {
  const { colors } = useAppTheme()
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" aria-hidden>
      <Path
        d="M22 15h10a6 6 0 0 1 6 6v6a6 6 0 0 1-3 5v4l-4.5-3H22a6 6 0 0 1-6-6v-6a6 6 0 0 1 6-6Z"
        fill={colors.Primary_Tint03}
      />
      <Path
        d="M9 3h14a7 7 0 0 1 7 7v7a7 7 0 0 1-7 7H13l-6 5v-5.3a7 7 0 0 1-5-6.7v-7a7 7 0 0 1 7-7Z"
        fill={colors.Primary}
      />
      <Path
        d="M13 10.8a3.1 3.1 0 1 1 4.7 2.6c-1 .6-1.6 1-1.6 2.1"
        fill="none"
        stroke={colors.White}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Circle cx={16.1} cy={18.9} r={1.3} fill={colors.White} />
    </Svg>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_05,
  },
  texts: { flex: 1, gap: spacing.spacing_02 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
})
