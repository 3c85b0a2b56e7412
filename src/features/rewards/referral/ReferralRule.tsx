/*
 * Explains the sharing of fees on one scrolling page: an invitation on top, two worked examples,
 * then questions with answers. The examples have one layout, and differ in their letter, which
 * picks the texts, in their list of facts and in the split they are given. Only the top part
 * depends on the user: its button leads to the login or shares the user's code.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { share } from '@/core/device/share'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { phoneWide } from '@/ui/shared/phoneWide'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { UnderLineText } from '@/ui/UnderLineText/UnderLineText'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { FeeSplit } from './FeeSplit'

const text = textsOf('Referral.ReferralRule')

/** How a fee is shared with whoever invited the one who pays it. */
export function ReferralRule() {
  // The shares below are fixed figures and belong to the texts of the examples, so they have to be
  // changed together. In A the fee falls into 50 + 50, in B into 50 + 10 + 10 + 30. The leader has
  // 50 in both; the 20 for referrer and discount come out of the service's part, which goes from
  // 50 to 30.
  useLogEnterPage('Referral Rule')
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={phoneWide}>
      <Head />
      <Example
        letter="A"
        facts={[text('exampleAInfoCopyLeader')]}
        split={
          <FeeSplit
            parts={[
              ['leader', 50],
              ['service', 50],
            ]}
          />
        }
      />
      <Example
        letter="B"
        facts={[
          text('exampleBInfoCopyTrader'),
          text('exampleBInfoCopyLeader'),
          text('exampleBInfoReferrer'),
        ]}
        split={
          <FeeSplit
            parts={[
              ['leader', 50],
              ['referrer', 10],
              ['discount', 10],
              ['service', 30],
            ]}
          />
        }
      />
      <View style={styles.section}>
        <Text font="headline" role="heading" aria-level={2}>
          {text('faqTitle')}
        </Text>
        {(['pay', 'period', 'leader'] as const).map(question => (
          <QuestionItem
            key={question}
            title={text(`QuestionItem.${question}.title`)}
            body={text(`QuestionItem.${question}.body`)}
          />
        ))}
      </View>
    </ScrollView>
  )
}

function Head() {
  const { colors, isDark } = useAppTheme()
  const { me, isLogin } = useMe()
  // Missing while the user isn't known, and so for whoever isn't logged in.
  const code = me?.my_referral_code
  // Three cases: without a login the press leads to it, with a code it opens the sharing, and with
  // a login but no code yet it would do nothing, which is why the button is disabled then.
  const invite = () => {
    // Sent before the branches, so it counts presses with and without a login.
    sendEvent('referral__click_invite_friend')
    if (!isLogin) navigate(SCREEN.Login)
    else if (code) {
      // Not waited for: nothing here depends on whether the text was really shared.
      void share.shareText({ text: text('invite.friends.code', { code }) })
    }
  }
  // Being logged out doesn't disable the button, since the press then has somewhere to lead.
  const canInvite = !isLogin || Boolean(code)
  return (
    <View
      style={[styles.section, { backgroundColor: colors[isDark ? 'Gray09' : 'Primary_Tint02'] }]}
    >
      <Text font="display2" role="heading" aria-level={1}>
        {text('headerTitle')}
      </Text>
      <Text color="Gray02">{text('headerSubTitle')}</Text>
      <Text font="bodyMedium1_Bold">{text('headerBody')}</Text>
      <TagStyleText font="bodyMedium2" color="Gray02">
        {text('headerSubBody')}
      </TagStyleText>
      <ZelButton
        type="primary"
        text={text('headerButton')}
        disabled={!canInvite}
        onPress={canInvite ? invite : undefined}
      />
    </View>
  )
}

/**
 * `split` is a finished element, so the example only places it and knows nothing of parties or
 * shares.
 */
type ExampleProps = { letter: 'A' | 'B'; facts: string[]; split: ReactNode }

/**
 * The letter is put into the keys: 'A' reads exampleATitle, exampleATitleContent and exampleAInfo.
 * Each fact is its own React key, so two facts with the same words would clash. Both pieces of the
 * title stand in one heading, so they count as one for a screen reader.
 */
function Example({ letter, facts, split }: ExampleProps) {
  const { colors, typography } = useAppTheme()
  return (
    <View style={[styles.section, styles.example, { borderColor: colors.Gray06 }]}>
      <View role="heading" aria-level={2} style={styles.title}>
        <Text font="headline">{text(`example${letter}Title`)}</Text>
        <UnderLineText
          text={text(`example${letter}TitleContent`)}
          textStyle={[typography.headline, { color: colors.Primary_Shade }]}
          lineHeight={16}
          lineExtraWidth={10}
          lineBottomOffset={4}
          lineColor={colors.Primary_Tint03}
          containerStyle={styles.highlight}
        />
      </View>
      <TagStyleText font="bodyMedium2" color="Gray01">
        {text(`example${letter}Info`)}
      </TagStyleText>
      <View style={styles.facts}>
        {facts.map(fact => (
          <LiText key={fact} text={fact} color="Gray02" />
        ))}
      </View>
      {split}
    </View>
  )
}

/**
 * The big letter is mere ornament and hidden from screen readers, which go straight to the
 * question.
 */
function QuestionItem({ title, body }: { title: string; body: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.question, { backgroundColor: colors.Gray09 }]}>
      <Text font="display3" color="Primary_Shade" aria-hidden>
        Q
      </Text>
      <View style={styles.answer}>
        <Text font="bodyMedium1_Bold">{title}</Text>
        <Text color="Gray02">{body}</Text>
      </View>
    </View>
  )
}

/**
 * `title` may wrap, so the underlined piece moves to the next line on a narrow screen. `answer`
 * takes the width beside the letter, which makes long texts break there and not run out of the
 * box.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  example: { borderBottomWidth: 1 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  highlight: { marginHorizontal: spacing.spacing_05 },
  facts: { gap: spacing.spacing_05 },
  question: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_10,
  },
  answer: { flex: 1, gap: spacing.spacing_07 },
})
