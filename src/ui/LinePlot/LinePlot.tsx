import { useId, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { linePath, type Plot } from './plotValues'

// The drawing is cut off at its edges, where half of the line and of a dot would be lost.
const OVERHANG = 4

type LinePlotProps = {
  plot: Plot
  color: string
  /** The colour under the line, fading out downwards. */
  fillColor: string
  /** Its opacity at the top, since Android takes none from the colour. */
  fillOpacity?: number
  strokeWidth?: number
  /** Drawn under the line, in the units of the plot. */
  grid?: ReactNode
  /** Drawn over the line, in the units of the plot. */
  children?: ReactNode
}

/** A series as a line with a fading fill. */
export function LinePlot({
  plot,
  color,
  fillColor,
  fillOpacity = 1,
  strokeWidth = 2,
  grid,
  children,
}: LinePlotProps) {
  const fill = useId()
  const { width, height } = plot
  const box = { width: width + 2 * OVERHANG, height: height + 2 * OVERHANG }
  const line = linePath(plot)
  return (
    <View style={{ width, height }}>
      <Svg
        {...box}
        viewBox={`${-OVERHANG} ${-OVERHANG} ${box.width} ${box.height}`}
        style={styles.drawing}
      >
        <Defs>
          <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={fillColor} stopOpacity={fillOpacity} />
            <Stop offset="0.95" stopColor={fillColor} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Path d={`M0,${height} L${line} L${width},${height} Z`} fill={`url(#${fill})`} />
        {grid}
        <Path
          d={`M${line}`}
          fill="none"
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinejoin="round"
          strokeLinecap="round"
        />
        {children}
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', top: -OVERHANG, left: -OVERHANG },
})
