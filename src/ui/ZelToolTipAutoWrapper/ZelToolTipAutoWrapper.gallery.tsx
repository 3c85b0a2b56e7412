/*
 * Shows the automatic tooltips around small labelled targets: the three types, the edges of the
 * window, the one that shows once, and the two ways in which a caller steers one. Most targets are
 * always visible, so they come back each time the gallery opens. The last row shares a handle and
 * a flag between its tooltip and the two buttons beside it.
 */
import { useRef, useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelToolTipAutoWrapper, type ToolTipAutoHandle } from './ZelToolTipAutoWrapper'

/**
 * The three props left out are the ones that Target sets itself; content and id come back below as
 * optional.
 */
type TipProps = Omit<ComponentProps<typeof ZelToolTipAutoWrapper>, 'children' | 'content' | 'id'>

/**
 * The caller's props are spread after the defaults, so they win: the "once" target turns
 * isAlwaysVisible off this way. The ref travels among them to the wrapper. The id is made from the
 * label, so two targets need different labels.
 */
function Target({ label, ...tip }: { label: string; content?: string; id?: string } & TipProps) {
  const { colors } = useAppTheme()
  return (
    <ZelToolTipAutoWrapper
      id={`gallery ${label}`}
      content="Pick what the graph shows."
      isAlwaysVisible
      onDismiss={logged(`onDismiss ${label}`)}
      {...tip}
    >
      <View style={[styles.target, { backgroundColor: colors.Gray08 }]}>
        <Text>{label}</Text>
      </View>
    </ZelToolTipAutoWrapper>
  )
}

export function Gallery() {
  // Its handleTouchView dismisses the tooltip as a touch on the target would, and does nothing
  // while the progress is 0.
  const handle = useRef<ToolTipAutoHandle>(null)
  // Starts as false, so that tooltip is not due until "Satisfy" is pressed. Nothing here sets it
  // back.
  const [isSatisfied, setIsSatisfied] = useState(false)
  return (
    <>
      <View style={styles.row}>
        <Target label="below" type="default" title="Graph" />
      </View>
      <View style={[styles.row, { marginTop: 40 }]}>
        <Target label="LP" type="LP" content="Earn 5LP" />
        <Target label="simple" type="simple" content="매일 최대 20LP를 받으세요!" minWidth={110} />
        <Target label="edge" type="simple" content="Daily points" />
      </View>
      <View style={[styles.row, { justifyContent: 'flex-end' }]}>
        <Target label="always above" type="default" isAlwaysTop />
      </View>
      <Look name="once on this device, for 3 seconds">
        <View style={styles.start}>
          <Target label="once" type="simple" isAlwaysVisible={false} duration={3000} />
        </View>
      </Look>
      <Look name="handleTouchView, isSatisfied">
        <View style={styles.row}>
          <Target ref={handle} label="handle" type="simple" isSatisfied={isSatisfied} />
          <ZelButton
            type="border"
            heightSize="small"
            widthSize="content"
            text="Use"
            onPress={() => handle.current?.handleTouchView()}
          />
          <ZelButton
            type="border"
            heightSize="small"
            widthSize="content"
            text={isSatisfied ? 'Satisfied' : 'Satisfy'}
            onPress={() => setIsSatisfied(true)}
          />
        </View>
      </Look>
    </>
  )
}

/**
 * The bubbles are positioned absolutely and take no room in the layout, so the wide margin under
 * each row keeps space for them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 120 },
  start: { flexDirection: 'row' },
  target: { padding: 10, borderRadius: 5 },
})
