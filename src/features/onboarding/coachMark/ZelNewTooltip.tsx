import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { spacing } from '@/core/theme/theme'
import { Text } from '@/ui/Text/Text'

const GREEN = '#A0FF5A'

/** Says of what lies below it that it is new. */
export const ZelNewTooltip = ({ content }: { content: string }) => (
  <View style={styles.place}>
    <View style={styles.label}>
      <Text font="caption3" style={styles.text}>
        {content}
      </Text>
    </View>
    <Svg width={6} height={3} aria-hidden>
      <Path d="M0 0H6L3 3Z" fill={GREEN} />
    </Svg>
  </View>
)

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  label: {
    paddingVertical: spacing.spacing_03,
    paddingHorizontal: spacing.spacing_05,
    borderRadius: 2,
    backgroundColor: GREEN,
  },
  text: { fontWeight: '700', color: '#000000' },
})
