import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { copyText } from '@/core/feedback/copyText'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Collapsible } from '../Collapsible/Collapsible'
import { Icon } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'

type Props = {
  exchangeName?: string
  /** The addresses, separated by commas. */
  ip?: string
  /** Whether the whole list is shown; the caller turns it over in `onPressArrow`. */
  isShown?: boolean
  /** Words the addresses as the fixed ones of the PRO service. */
  isPro?: boolean
  onPressArrow?: () => void
  /** Called before each copy. */
  onCopyIps?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

// Its page takes one address at a time.
const ONE_BY_ONE = 'bithumb'
const CLOSED_HEIGHT = 73
const SHORT_LENGTH = 30
// Puts the title level with the arrow.
const ROOM = { paddingTop: 12, paddingBottom: 15, paddingHorizontal: spacing.spacing_20 }

/** The addresses that an exchange has to let in with a key, to be copied from here. */
export function ZelCollapsibleIp({
  exchangeName,
  ip = '',
  isShown = false,
  isPro = false,
  onPressArrow,
  onCopyIps,
  containerStyle,
}: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { colors } = theme

  const copy = (text: string) => {
    if (!text) return
    onCopyIps?.()
    const message = isPro ? 'Common.pro.ip.toast.desc' : 'Common.ip.toast.desc'
    void copyText(text, { text: getMessage(message) })
  }

  const title = (
    <View style={styles.row}>
      <Icon name="copy" size={16} color={colors.Blue_Shade} />
      <Text font="bodyMedium2_Bold" color="Blue_Shade" style={styles.title}>
        {getMessage(isPro ? 'Common.pro.ipAddress.title' : 'Common.ipAddress.title')}
      </Text>
    </View>
  )

  if (exchangeName === ONE_BY_ONE) {
    const label = getMessage('Common.ip.copy.btn')
    return (
      <View style={[styles.box, styles.list, containerStyle]}>
        {title}
        {(ip ? ip.split(',') : []).map((address, at) => (
          <View key={at} style={styles.row}>
            <Text color="Blue_Shade" style={styles.fill}>
              {address}
            </Text>
            <ZelButton
              type="border"
              heightSize="small"
              text={label}
              aria-label={`${label} ${address}`}
              onPress={() => copy(address)}
            />
          </View>
        ))}
      </View>
    )
  }

  const shortList = ip && `${ip.slice(0, SHORT_LENGTH)}...`
  // A line may end behind a comma: half an address at its end would read as a whole one.
  const wholeList = ip.replaceAll(',', ',\u200b')
  return (
    <View style={containerStyle}>
      <Pressable style={styles.box} underlayColor={colors.Blue_Tint01} onPress={() => copy(ip)}>
        <Collapsible isOpen={isShown} closedHeight={CLOSED_HEIGHT}>
          <View style={styles.content}>
            {title}
            <Text color="Blue_Shade">{isShown ? wholeList : shortList}</Text>
          </View>
        </Collapsible>
      </Pressable>
      <Pressable
        aria-label={getMessage(isShown ? 'Spoken.collapse' : 'Spoken.expand')}
        aria-expanded={isShown}
        hitSlop={5}
        activeOpacity={0.5}
        onPress={onPressArrow}
        style={styles.arrow}
      >
        <Icon name={isShown ? 'caret-up' : 'caret-down'} size={16} color={colors.Blue_Shade} />
      </Pressable>
    </View>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    box: {
      borderWidth: 1,
      borderColor: colors.Blue,
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Blue_Tint02,
    },
    content: { ...ROOM, gap: 6 },
    list: { ...ROOM, gap: spacing.spacing_10 },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
    title: { flex: 1 },
    fill: { flex: 1 },
    arrow: { position: 'absolute', top: spacing.spacing_15, right: spacing.spacing_20 },
  })
