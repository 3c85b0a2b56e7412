import { memo, useEffect, useRef, useState, type Ref } from 'react'
import { StyleSheet, View, type ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { withOpacity } from '@/core/theme/withOpacity'
import { useArrowKeys } from '../platform/useArrowKeys'
import { HorizontalGradient } from '../shared/HorizontalGradient'
import { SidewaysScroll } from '../shared/SidewaysScroll'
import { TabItem, type TabOption, type TabType } from './TabItem'

export type { TabOption, TabType }

type Props<Option extends TabOption> = {
  type?: TabType
  options: readonly Option[]
  /** The option with this very id is shown as chosen. */
  selectId?: TabOption['id']
  /** Called at every press, also of the chosen option. */
  onSelect: (option: Option) => void
  /** For more options than fit: they scroll sideways under a fading edge. */
  scrolls?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

function Tabs<Option extends TabOption>({ scrolls = false, ...props }: Props<Option>) {
  return scrolls ? <Strip {...props} /> : <Row {...props} />
}

type RowProps<Option extends TabOption> = Omit<Props<Option>, 'scrolls'> & {
  /** Of the chosen option. */
  chosen?: Ref<View>
}

function Row<Option extends TabOption>({
  type,
  options,
  selectId,
  onSelect,
  containerStyle,
  chosen,
}: RowProps<Option>) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View
      ref={useArrowKeys('tab')}
      role="tablist"
      style={[styles.row, type && styles[type], containerStyle]}
    >
      {options.map((option, at) => (
        <TabItem
          key={option.id}
          ref={option.id === selectId ? chosen : undefined}
          type={type}
          isSelected={option.id === selectId}
          item={option}
          onSelect={onSelect}
          isLastItem={at === options.length - 1}
        />
      ))}
    </View>
  )
}

/** Options are also chosen from elsewhere: the chosen one stays in view. */
function Strip<Option extends TabOption>(props: RowProps<Option>) {
  const { colors } = useAppTheme()
  const strip = useRef<ScrollView>(null)
  const chosen = useRef<View>(null)
  const [width, setWidth] = useState(0)

  useEffect(() => {
    if (!width) return
    chosen.current?.measure((x, _y, ownWidth) =>
      strip.current?.scrollTo({ x: Math.max(0, x + (ownWidth - width) / 2) }),
    )
  }, [props.options, props.selectId, width])

  return (
    <View>
      <SidewaysScroll
        ref={strip}
        bounces={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        contentContainerStyle={{ paddingRight: FADE }}
      >
        <Row {...props} chosen={chosen} />
      </SidewaysScroll>
      <HorizontalGradient
        colors={[withOpacity(colors.Background, '00'), colors.Background]}
        style={fade}
      />
    </View>
  )
}

const FADE = 15
const fade = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  width: FADE,
  pointerEvents: 'none',
} as const

/** A row of options of which the screen shows one as chosen. */
export const ZelTab = memo(Tabs) as typeof Tabs

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    round: { gap: spacing.spacing_05 },
    divider: {},
    segment: {
      gap: spacing.spacing_03,
      padding: spacing.spacing_03,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Gray08,
    },
    segmentBox: { borderRadius: rounded.radius_03, borderWidth: 1, borderColor: colors.Gray06 },
  })
