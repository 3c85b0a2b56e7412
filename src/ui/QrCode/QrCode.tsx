import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Sign } from '../platform/Sign'
import { qrPath, type QrLevel } from './qrPath'

/** Without so many free modules around it, a code isn't found. */
const QUIET_MODULES = 4

type Props = {
  value: string
  /** Of the code itself; the quiet zone lies around it and takes no room. */
  size: number
  level: QrLevel
  color: string
  background: string
  /** Of the ground's corners. */
  radius?: number
  /** Covers the middle: the level has to allow for that. */
  children?: ReactNode
}

/** An address that a camera reads. */
export function QrCode({ value, size, level, color, background, radius = 0, children }: Props) {
  const { path, size: modules } = qrPath(value, level)
  const quiet = (size / modules) * QUIET_MODULES
  const ground = {
    top: -quiet,
    left: -quiet,
    width: size + 2 * quiet,
    height: size + 2 * quiet,
    borderRadius: radius,
    backgroundColor: background,
  }
  return (
    <Sign aria-label="QR" style={[styles.code, { width: size, height: size }]}>
      <View style={[styles.ground, ground]} />
      <Svg width={size} height={size} viewBox={`0 0 ${modules} ${modules}`} style={styles.modules}>
        <Path d={path} fill={color} />
      </Svg>
      {children}
    </Sign>
  )
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute' },
  modules: { position: 'absolute' },
})
