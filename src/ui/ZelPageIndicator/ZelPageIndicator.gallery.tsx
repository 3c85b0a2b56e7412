import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDerivedValue, useSharedValue } from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Pager } from '../platform/Pager'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { DotIndicatorItem } from './DotIndicatorItem'
import { ZelPageIndicator } from './ZelPageIndicator'

const PAGES = [1, 2, 3, 4, 5]

export function Gallery() {
  const { colors } = useAppTheme()
  const [width, setWidth] = useState(0)
  const scrollX = useSharedValue(0)
  const page = useDerivedValue(() => (width ? scrollX.get() / width : 0))
  const pages = { length: PAGES.length, width, scrollX }
  return (
    <>
      <Look name="follows the pager">
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <Pager scrollX={scrollX} onPageChange={logged('onPageChange')}>
            {PAGES.map(number => (
              <Pressable
                key={number}
                focusInside
                onPress={logged(`onPress ${number}`)}
                style={[styles.page, { backgroundColor: colors.Gray08 }]}
              >
                <Text>{number}</Text>
              </Pressable>
            ))}
          </Pager>
        </View>
        <View testID="dots">
          <ZelPageIndicator {...pages} />
        </View>
      </Look>
      <Look name="larger, square, in other colours">
        <ZelPageIndicator
          {...pages}
          size={8}
          gap={4}
          borderRadius={-1}
          dotColor={colors.Blue_Tint01}
          strokeColor={colors.Blue}
        />
      </Look>
      <Look name="header dots: from the third page on all of them show">
        <View style={styles.header}>
          {PAGES.map((number, index) => (
            <DotIndicatorItem
              key={number}
              type="header"
              index={index}
              scrollX={page}
              size={6}
              borderRadius={3}
              dotColor={colors.Gray01}
              strokeColor={colors.Gray05}
            />
          ))}
        </View>
      </Look>
      <Look name="a single page, from two on: nothing">
        <ZelPageIndicator {...pages} length={1} minLength={2} />
      </Look>
    </>
  )
}

const styles = StyleSheet.create({
  page: { height: 120, alignItems: 'center', justifyContent: 'center' },
  header: { flexDirection: 'row', gap: 4 },
})
