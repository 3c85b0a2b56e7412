import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SCREEN } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import { openIntercom } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { LiText } from '@/ui/LiText/LiText'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = {
  body: string
  picture: ReactNode
  /** The lines under each heading. */
  lists: { title: string; lines: string[] }[]
  questionsTitle: string
  questions: string[]
  /** Where each question is answered. */
  articles: string[]
  support: string
  /** How the names of its events begin. */
  event: 'guide_copytrading' | 'guide_copyleading'
}

/** Explains one of the two roles in copy trading. */
export function RoleGuide(props: Props) {
  const { body, picture, lists, questionsTitle, questions, articles, support, event } = props
  const { colors, typography } = useAppTheme()
  const border = { borderColor: colors.Gray07 }
  const text = [typography.bodyMedium1, { color: colors.Gray02 }]

  const ask = (subject: string, article = '') => {
    sendEvent(`${event}__faq_item_pressed`, { subject })
    openIntercom(article)
  }
  const openSupport = () => {
    sendEvent(`${event}__support_pressed`)
    if (signedInId()) supportMessenger.present()
    else navigate(SCREEN.Login)
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text style={text}>{body}</Text>
      {picture}
      {lists.map(({ title, lines }) => (
        <View key={title} style={styles.list}>
          <Title>{title}</Title>
          {lines.map(line => (
            <LiText key={line} text={line} textStyle={text} />
          ))}
        </View>
      ))}
      <View style={styles.list}>
        <Title>{questionsTitle}</Title>
        <View style={[styles.box, border]}>
          {questions.map((question, index) => (
            <Row
              key={question}
              text={question}
              onPress={() => ask(question, articles[index])}
              style={index > 0 && [styles.next, border]}
            />
          ))}
        </View>
      </View>
      <View style={[styles.box, border]}>
        <Row text={support} onPress={openSupport} />
      </View>
    </ScrollView>
  )
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} font="bodyTitle">
    {children}
  </Text>
)

type RowProps = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> }

function Row({ text, onPress, style }: RowProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      role="link"
      focusInside
      underlayColor={colors.Gray08}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <Text font="bodyMedium2_Bold" style={styles.question}>
        {text}
      </Text>
      <Icon name="arrow-right" size={16} color={colors.Gray03} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_30, padding: spacing.spacing_20 },
  list: { gap: spacing.spacing_10 },
  box: { borderWidth: 1, borderRadius: rounded.radius_10, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 48,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
  },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  question: { flex: 1 },
})
