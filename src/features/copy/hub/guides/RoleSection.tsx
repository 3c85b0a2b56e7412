import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetBoolean } from '@/core/storage/store'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { RolePicture, type Role } from '../shared/RolePicture'

const looks = {
  copier: {
    title: 'CopyTrading.CopyTradingGuide.title',
    texts: 'CopyTrading.CopyTradingGuide.copytrading',
    color: 'Blue',
    type: 'copy_trading',
    explanation: SCREEN.GuideCopyTrading,
  },
  leader: {
    title: 'CopyTrading.CopyTradingGuide.copyleader.header',
    texts: 'CopyTrading.CopyTradingGuide.copyleader',
    color: 'Brown',
    type: 'copy_leading',
    explanation: SCREEN.GuideCopyLeading,
  },
} as const

/** What one role is about. The card explains it, its button begins. */
export function RoleSection({ role }: { role: Role }) {
  const { colors } = useAppTheme()
  const { title, texts, color, type, explanation } = looks[role]

  const explain = () => {
    sendEvent(`copytrading_guide__guide_${type}_pressed`)
    navigate(explanation)
  }
  const start = () => {
    sendEvent(`copytrading_guide__${type}_pressed`)
    if (!signedInId()) return navigate(SCREEN.Login)
    // From the next start on, the tab opens on its pages.
    kvSetBoolean(StorageKeys.HasClickedCopyTrading, true)
    navigate(SCREEN.CopyTrading, { type })
  }
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} font="display3" color={`${color}_Shade`}>
        {getMessage(title)}
      </Text>
      <View>
        <Pressable
          role="link"
          onPress={explain}
          underlayColor={colors[`${color}_Tint01`]}
          style={[styles.card, { backgroundColor: colors[`${color}_Tint02`] }]}
        >
          <View style={styles.texts}>
            <Text font="bodyTitle">{getMessage(`${texts}.body`)}</Text>
            <Text color="Gray02" style={styles.underlined}>
              {getMessage(`${texts}.underline`)}
            </Text>
          </View>
          <RolePicture role={role} />
        </Pressable>
        {/* Above the card, not in it: a button must hold no other one. */}
        <ZelButton
          type={role === 'copier' ? 'blue' : 'brown'}
          heightSize="middle"
          text={getMessage(`${texts}.button`)}
          onPress={start}
          containerStyle={styles.button}
        />
      </View>
    </View>
  )
}

const PADDING = spacing.spacing_20
const BUTTON = 44

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
  card: {
    flexDirection: 'row',
    gap: spacing.spacing_15,
    padding: PADDING,
    paddingBottom: PADDING + BUTTON + PADDING,
    borderRadius: rounded.radius_10,
  },
  texts: { flex: 1, gap: spacing.spacing_10 },
  underlined: { textDecorationLine: 'underline' },
  button: { position: 'absolute', left: PADDING, right: PADDING, bottom: PADDING },
})
