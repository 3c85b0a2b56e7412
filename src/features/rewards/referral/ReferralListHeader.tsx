/*
 * Presents the two benefits of inviting a friend, and below them the user's code and link, ready
 * to copy. Each benefit has a link of its own: the first leads to the rules inside the app, the
 * second to a page about points. The component can be drawn before `details` are there; the
 * benefits are then complete, and only the two rows for copying show that they are loading.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { getPointRedirectURL } from '@/core/http/redirectUrl'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useSignedPage } from '@/ui/shared/useSignedPage'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import type { ReferralDetailsRecord } from '../api/referral'
import { CopyRow } from '../shared/CopyRow'
import { InvitationDrawing } from './InvitationDrawing'

const text = textsOf('Referral.ReferralListHeader')

/** What an invited friend brings, and the code and the link to invite them with. */
export function ReferralListHeader({ details }: { details?: ReferralDetailsRecord }) {
  // Undefined until the details arrive. The link below is built only from a code that is there, so
  // no link with a gap in it can be copied. Loading is judged by `details` and not by the code, so
  // a record without a code doesn't load for ever.
  const code = details?.my_code
  const { colors } = useAppTheme()
  const { openPage } = useSignedPage()
  const openRules = () => {
    sendEvent('referral__click_referral_rule_page')
    navigate(SCREEN.ReferralRule)
  }
  const openPoints = () => {
    sendEvent('referral__click_league_point_web_page')
    // The function itself is handed over, not its result, so no address is made before the press.
    // Nothing here waits for the page to open.
    void openPage(getPointRedirectURL)
  }
  return (
    <View style={{ backgroundColor: colors.Primary_Tint02 }}>
      <View style={styles.top}>
        <InvitationDrawing />
        <View style={styles.benefits}>
          <Benefit
            number={1}
            ground={colors.Primary}
            color="Primary_Shade"
            link={<TextLink text={text('benefit1.link')} icon="caret-right" onPress={openRules} />}
          />
          <View style={styles.plus}>
            <Icon name="plus" size={14} color={colors.Gray03} />
          </View>
          <Benefit
            number={2}
            ground={colors.Blue}
            color="Blue_Shade"
            link={<TextLink text={text('benefit2.link')} icon="caret-right" onPress={openPoints} />}
          />
        </View>
      </View>
      <CopyRow
        label={text('code')}
        value={code}
        isLoading={!details}
        toast={{ type: 'default', text: text('copied.code') }}
        onPress={() => sendEvent('referral__copy_code')}
        style={[styles.line, { borderColor: colors.Gray06 }]}
      />
      <CopyRow
        label={text('link')}
        value={code && text('link.content', { code })}
        isLoading={!details}
        isShortened
        toast={{ type: 'default', text: text('copied.link') }}
        onPress={() => sendEvent('referral__copy_link')}
        style={[styles.line, { borderColor: colors.Gray06 }]}
      />
    </View>
  )
}

type BenefitProps = {
  /**
   * Chooses all the texts of a benefit: 1 leads to benefit1, benefit1.title and benefit1.desc.
   */
  number: 1 | 2
  /**
   * A finished colour for the pill, whereas `color` below is the name of one, which `Text` looks
   * up in the theme.
   */
  ground: string
  /**
   * Narrowed to the two shades in use; crossing them with the theme's keys drops a name that the
   * theme doesn't have.
   */
  color: keyof ThemeColors & ('Primary_Shade' | 'Blue_Shade')
  /**
   * Comes in ready made, so that `Benefit` needn't know where it leads.
   */
  link: ReactNode
}

/**
 * Pill, title, description and link from top to bottom, centred in one half of the row.
 */
const Benefit = ({ number, ground, color, link }: BenefitProps) => (
  <View style={styles.benefit}>
    <Text font="badge" color="White" style={[styles.pill, { backgroundColor: ground }]}>
      {text(`benefit${number}`)}
    </Text>
    <Text font="headline" color={color} style={styles.centred}>
      {text(`benefit${number}.title`)}
    </Text>
    <Text
      font="caption1"
      color="Gray02"
      // Its own line break is the only one.
      numberOfLines={2}
      adjustsFontSizeToFit
      style={styles.centred}
    >
      {text(`benefit${number}.desc`)}
    </Text>
    <View style={styles.link}>{link}</View>
  </View>
)

/**
 * `plus` lies over the row from edge to edge and centres its icon, so it takes no width from the
 * two benefits. `link` has an automatic margin above it, which pushes it to the foot of its
 * column: the two links stand level even if one description is longer.
 */
const styles = StyleSheet.create({
  top: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  // A little wider than the rest, or a link would break on a small phone.
  benefits: { flexDirection: 'row', marginHorizontal: -spacing.spacing_15 },
  benefit: { flex: 1, alignItems: 'center', gap: spacing.spacing_07 },
  plus: { position: 'absolute', top: spacing.spacing_30, left: 0, right: 0, alignItems: 'center' },
  pill: {
    paddingVertical: spacing.spacing_03,
    paddingHorizontal: spacing.spacing_10,
    borderRadius: rounded.radius_10,
    overflow: 'hidden',
  },
  centred: { textAlign: 'center' },
  link: { marginTop: 'auto' },
  line: { borderTopWidth: 1, paddingHorizontal: spacing.spacing_20 },
})
