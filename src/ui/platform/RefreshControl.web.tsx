import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View, type RefreshControlProps } from 'react-native'
import { watchPull } from '@/core/query/pulls'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Loading } from '../Loading/Loading'
import { listenToDrags } from './drags'
import { nodeOf } from './nodeOf'
import { retryPictures } from './pictureFailures'

const DISC = 40
const MOST = 80
const ENOUGH = 60

/** The scroll view hands itself over as the child. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  children,
}: RefreshControlProps) {
  const styles = useThemeStyleSheet(createStyles)
  const area = useRef<View>(null)
  const [pulled, setPulled] = useState(0)
  const shown = refreshing ? ENOUGH : pulled

  const mayStart = useEffectEvent(
    (scrollView: Element) => enabled && !refreshing && scrollView.scrollTop <= 0,
  )
  const refresh = useEffectEvent(() => {
    retryPictures()
    watchPull()
    onRefresh?.()
  })

  useEffect(() => {
    const node = nodeOf(area)
    const distance = (dx: number, dy: number) =>
      dy > Math.abs(dx) ? Math.min(Math.round(dy / 2), MOST) : 0
    return listenToDrags(
      node,
      {
        start: () => mayStart(node.firstElementChild!),
        move(dx, dy) {
          setPulled(distance(dx, dy))
          return distance(dx, dy) > 5
        },
        end(dx, dy) {
          setPulled(0)
          if (distance(dx, dy) >= ENOUGH) refresh()
        },
      },
      true,
    )
  }, [])

  return (
    <View ref={area} style={styles.area}>
      {children}
      {shown > 0 && (
        <View style={[styles.disc, { top: progressViewOffset + shown - DISC }]}>
          <Loading isLoading size={DISC / 2} />
        </View>
      )}
    </View>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
    disc: {
      position: 'absolute',
      alignSelf: 'center',
      justifyContent: 'center',
      width: DISC,
      height: DISC,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.BottomSheet,
      boxShadow: '0 1px 6px #00000033',
    },
  })
