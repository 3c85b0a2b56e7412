import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCovers } from '@/core/state/useCovers'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { CloseButton } from '@/ui/platform/CloseButton'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { Arrow } from './Arrow'
import { ZelNewTooltip } from './ZelNewTooltip'

const TABS = [0, 1, 2, 3, 4]
const FIRST_NEW = 3

type Props = { id?: string; thumbnail?: string; onClose: () => void }

/** Tells that the own profile has become two tabs. */
export function AppCoachMark({ id, thumbnail, onClose }: Props) {
  const { top } = useSafeAreaInsets()
  useCovers(true)
  return (
    <View role="dialog" aria-label="NEW" style={styles.layer}>
      <View style={styles.explanations}>
        <View style={styles.row}>
          <View>
            <Badge />
            <Icon name="chart-pie-slice" size={50} color="#FFFFFF" />
          </View>
          <Explanation page="portfolio" />
        </View>
        <View style={styles.row}>
          <Explanation page="account" isAtRight />
          <View>
            <Badge />
            <View style={styles.ring}>
              <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} />
            </View>
          </View>
        </View>
      </View>
      <View aria-hidden style={styles.arrows}>
        {TABS.map(tab => (
          <Arrow key={tab} isNew={tab >= FIRST_NEW} delay={(tab - FIRST_NEW) * 30} />
        ))}
      </View>
      <CloseButton
        size={20}
        color="#FFFFFF"
        onPress={onClose}
        style={[styles.close, { top: Math.max(60, top + 20) }]}
      />
    </View>
  )
}

const Badge = () => (
  <View style={styles.badge}>
    <ZelNewTooltip content="NEW" />
  </View>
)

type ExplanationProps = { page: 'portfolio' | 'account'; isAtRight?: boolean }

const Explanation = ({ page, isAtRight = false }: ExplanationProps) => (
  <View style={styles.texts}>
    <Text font="headline" style={[styles.text, isAtRight && styles.atRight]}>
      {getMessage(`CoachMark.new.account.page.${page}.title`)}
    </Text>
    <Text style={[styles.text, isAtRight && styles.atRight]}>
      {getMessage(`CoachMark.new.account.page.${page}.body`)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.spacing_20,
    backgroundColor: '#000000EB',
  },
  explanations: { width: '100%', maxWidth: 320, gap: 80 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_20 },
  badge: { position: 'absolute', top: -26, left: -10, right: -10, alignItems: 'center' },
  ring: { borderWidth: 2, borderColor: '#FFFFFF', borderRadius: 27 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: spacing.spacing_05 },
  text: { color: '#FFFFFF' },
  atRight: { textAlign: 'right' },
  arrows: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  close: { position: 'absolute', right: spacing.spacing_20 },
})
