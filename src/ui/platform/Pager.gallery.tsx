import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { Pager, type PagerHandle } from './Pager'

const PAGES = ['One', 'Two', 'Three', 'Four']

export function Gallery() {
  const styles = useThemeStyleSheet(createStyles)
  const pager = useRef<PagerHandle>(null)
  const pages = PAGES.map(name => (
    <View key={name} style={styles.page}>
      <Text weight="bold">{name}</Text>
      <ZelButton type="border" heightSize="small" text={`Press ${name}`} onPress={logged(name)} />
    </View>
  ))
  return (
    <>
      <Look name="pages as wide as the pager">
        <Pager ref={pager} onPageChange={logged('onPageChange')} onRest={logged('onRest')}>
          {pages}
        </Pager>
        <View style={styles.row}>
          <ZelButton
            type="fill"
            widthSize="full"
            text="Jump to 4"
            onPress={() => pager.current?.scrollToPage(3, false)}
          />
          <ZelButton
            type="fill"
            widthSize="full"
            text="Scroll to 1"
            onPress={() => pager.current?.scrollToPage(0)}
          />
        </View>
      </Look>
      <Look name="cards">
        <Pager pageWidth={260} gap={10} inset={20} onRest={logged('onRest of cards')}>
          {pages}
        </Pager>
      </Look>
    </>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    page: {
      height: 120,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.spacing_10,
      borderRadius: rounded.radius_10,
      backgroundColor: colors.Gray08,
    },
    row: { flexDirection: 'row', gap: spacing.spacing_10 },
  })
