import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openWeb } from '@/core/links/openWeb'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Divider } from '../Divider/Divider'
import { FitFastImage } from '../FitFastImage/FitFastImage'
import { BaseText } from '../platform/BaseText'
import { Pressable } from '../platform/Pressable'
import { usePhoneWidth } from '../shared/usePhoneWidth'
import { Text } from '../Text/Text'
import { captionOf } from './caption'
import { linesOf, type PictureLine } from './linesOf'
import { parseMarkdown, type MarkdownNode } from './parseMarkdown'
import { stylesFor, type MarkdownStyles } from './styles'
import { ZelListItemMarkdown } from './ZelListItemMarkdown'

type Context = {
  styles: MarkdownStyles
  /** The nearest first. */
  ancestors: readonly MarkdownNode[]
  textStyle: StyleProp<TextStyle>
}

export function Markdown({ text, customStyles }: { text: string; customStyles?: MarkdownStyles }) {
  const styles = stylesFor(useAppTheme(), customStyles)
  const context = { styles, ancestors: [], textStyle: styles.body }
  return (
    <View>
      <Blocks nodes={parseMarkdown(text)} {...context} />
    </View>
  )
}

const Blocks = ({ nodes, ...context }: Context & { nodes: readonly MarkdownNode[] }) =>
  nodes.map(node => <Block key={node.index} node={node} {...context} />)

function Block({ node, ...context }: Context & { node: MarkdownNode }) {
  const { styles, ancestors, textStyle } = context
  const inside = { ...context, ancestors: [node, ...ancestors], nodes: node.children }
  switch (node.type) {
    case 'heading':
      return <Heading node={node} {...context} />
    case 'bullet_list':
    case 'ordered_list':
      return (
        <View role="list" style={[layout.list, ancestors.length === 0 && layout.block]}>
          <Blocks {...inside} textStyle={[textStyle, styles[node.type]]} />
        </View>
      )
    case 'list_item':
      return (
        <ZelListItemMarkdown
          node={node}
          ancestors={ancestors}
          styles={styles}
          inheritedStyle={textStyle}
        >
          <Blocks {...inside} />
        </ZelListItemMarkdown>
      )
    case 'blockquote':
      return (
        <View style={[layout.block, styles.blockquote]}>
          <Blocks {...inside} />
        </View>
      )
    case 'fence':
    case 'code_block':
      return (
        <View style={[layout.block, styles.code_box]}>
          <Text style={[textStyle, styles.code_block]}>{node.content.trimEnd()}</Text>
        </View>
      )
    case 'hr':
      return <Divider style={layout.block} />
    case 'table':
      return (
        <View style={layout.block}>
          <Blocks {...inside} />
        </View>
      )
    case 'thead':
    case 'tbody':
      return <Blocks {...inside} />
    case 'tr':
      return (
        <>
          <View style={layout.row}>
            <Blocks {...inside} />
          </View>
          <Divider />
        </>
      )
    case 'th':
    case 'td':
      return (
        <View style={layout.cell}>
          <Lines
            nodes={node.children}
            styles={styles}
            columns={ancestors[0]?.children.length}
            style={[textStyle, node.type === 'th' && styles.strong]}
          />
        </View>
      )
    default:
      return (
        <Lines
          nodes={node.children}
          styles={styles}
          style={[textStyle, !node.isTight && layout.block]}
        />
      )
  }
}

function Heading({ node, styles, textStyle }: Context & { node: MarkdownNode }) {
  const level = Number(node.tag.slice(1)) as 1 | 2 | 3 | 4 | 5 | 6
  return (
    <Lines
      headingLevel={level}
      nodes={node.children}
      // Bold letters keep the size of the heading.
      styles={{ ...styles, strong: { fontWeight: '700' } }}
      style={[
        textStyle,
        styles[`heading${level}`],
        layout.heading,
        node.index === 0 && layout.first,
      ]}
    />
  )
}

type LinesProps = {
  nodes: readonly MarkdownNode[]
  styles: MarkdownStyles
  style: StyleProp<TextStyle>
  headingLevel?: number
  /** How many of them stand side by side. */
  columns?: number
}

const Lines = ({ nodes, styles, columns = 1, style, headingLevel }: LinesProps) =>
  linesOf(nodes).map((line, place) =>
    'text' in line ? (
      <Text
        key={place}
        role={headingLevel ? 'heading' : undefined}
        aria-level={headingLevel}
        style={style}
      >
        <Inline nodes={line.text} styles={styles} />
      </Text>
    ) : (
      <Picture key={place} {...line} styles={styles} columns={columns} />
    ),
  )

type PictureProps = PictureLine & { styles: MarkdownStyles; columns: number }

function Picture({ picture, address, styles, columns }: PictureProps) {
  const { caption, alignment } = captionOf(picture.content)
  const page = usePhoneWidth()
  const width = (page - PAGE_SPACE) / columns - (columns > 1 ? 2 * CELL_SPACE : 0)
  const open = openerOf(address)
  const [hasFailed, setHasFailed] = useState(false)
  // Its link would have no place to be pressed.
  const isTextOnly = hasFailed && open !== undefined
  const text = isTextOnly ? caption || address : caption
  const content = (
    <>
      <FitFastImage
        source={String(picture.attributes.src)}
        extraSpace={page - width}
        contentFit="contain"
        style={layout.picture}
        onLoad={() => setHasFailed(false)}
        onError={() => setHasFailed(true)}
      />
      {text ? (
        <Text style={[styles.caption, { textAlign: alignment }, isTextOnly && styles.link]}>
          {text}
        </Text>
      ) : null}
    </>
  )
  if (!open) return <View style={styles.image}>{content}</View>
  return (
    <Pressable
      role="link"
      aria-label={caption || address}
      activeOpacity={0.6}
      onPress={open}
      style={styles.image}
    >
      {content}
    </Pressable>
  )
}

const MAY_OPEN = /^(?:https?|mailto|qor):/i

/** A link without a host leads to the web site, for which such texts are written. */
const withHost = (address: string) =>
  /^\/(?!\/)/.test(address) ? serviceLinks.web + address : address

function openerOf(link = '') {
  const address = withHost(link)
  return MAY_OPEN.test(address) ? () => void openWeb(address) : undefined
}

type InlineProps = { nodes: readonly MarkdownNode[]; styles: MarkdownStyles }

const Inline = ({ nodes, styles }: InlineProps) =>
  nodes.map(({ type, content, attributes, children, index }) => {
    if (type === 'text') return content
    if (/break$/.test(type)) return '\n'
    const open = type === 'link' ? openerOf(String(attributes.href)) : undefined
    const style = type === 'link' && !open ? undefined : styles[type as 'strong']
    return (
      <BaseText key={index} style={style} onPress={open}>
        {content || <Inline nodes={children} styles={styles} />}
      </BaseText>
    )
  })

/** Beside a text, on both sides together. */
const PAGE_SPACE = 40
const CELL_SPACE = spacing.spacing_05

const layout = StyleSheet.create({
  block: { marginBottom: spacing.spacing_10 },
  heading: { marginTop: spacing.spacing_10, marginBottom: spacing.spacing_05 },
  first: { marginTop: 0 },
  list: { gap: spacing.spacing_05 },
  row: { flexDirection: 'row' },
  cell: { flex: 1, padding: CELL_SPACE },
  picture: { maxWidth: '100%' },
})
