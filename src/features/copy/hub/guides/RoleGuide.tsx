import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import { openIntercom } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { LiText } from '@/ui/LiText/LiText'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { LinkRows } from '../shared/LinkRows'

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
      <Text font="bodyMedium1" color="Gray02">
        {body}
      </Text>
      {picture}
      {lists.map(({ title, lines }) => (
        <View key={title} style={styles.list}>
          <Title>{title}</Title>
          {lines.map(line => (
            <LiText key={line} text={line} font="bodyMedium1" color="Gray02" />
          ))}
        </View>
      ))}
      <View style={styles.list}>
        <Title>{questionsTitle}</Title>
        <LinkRows
          rows={questions.map((text, index) => ({
            text,
            onPress: () => ask(text, articles[index]),
          }))}
        />
      </View>
      <LinkRows rows={[{ text: support, onPress: openSupport }]} />
    </ScrollView>
  )
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} font="bodyTitle">
    {children}
  </Text>
)

const styles = StyleSheet.create({
  content: { ...phoneWide, gap: spacing.spacing_30, padding: spacing.spacing_20 },
  list: { gap: spacing.spacing_10 },
})
