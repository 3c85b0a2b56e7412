/*
 * Draws one list item as a row of marker and content, where the marker that listMarkerOf finds
 * decides the margin, the content's style and whether screen readers skip the marker.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type TextStyle } from 'react-native'
import { Text } from '../Text/Text'
import { listMarkerOf } from './listMarker'
import type { MarkdownNode } from './parseMarkdown'
import type { MarkdownStyles } from './styles'

type Props = {
  node: MarkdownNode
  children: ReactNode
  /** What the item is inside of, the nearest first. */
  ancestors: readonly MarkdownNode[]
  styles: MarkdownStyles
  inheritedStyle: StyleProp<TextStyle>
}

/** An item of a markdown list, behind its bullet or number. */
export function ZelListItemMarkdown({ node, children, ancestors, styles, inheritedStyle }: Props) {
  const marker = listMarkerOf(node, ancestors)
  // Without a list among the ancestors there is no marker, and the children sit directly in the
  // row.
  if (marker === undefined) return <View style={styles.list_item}>{children}</View>
  // A numbered item inside a bullet list gets the bullet too, and with it the margin of 7.
  const isBullet = marker === '•'
  return (
    <View role="listitem" style={styles.list_item}>
      <Text aria-hidden={isBullet} style={[inheritedStyle, { marginHorizontal: isBullet ? 7 : 5 }]}>
        {marker}
      </Text>
      <View style={isBullet ? styles.bullet_list_content : styles.ordered_list_content}>
        {children}
      </View>
    </View>
  )
}
