import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { openWeb } from '@/core/links/openWeb'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Divider } from '../Divider/Divider'
import { FitFastImage } from '../FitFastImage/FitFastImage'
import { BaseText } from '../platform/BaseText'
import { Text } from '../Text/Text'
import { captionOf } from './caption'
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
        <Text style={[textStyle, layout.cell, node.type === 'th' && styles.strong]}>
          <Inline nodes={node.children} styles={styles} />
        </Text>
      )
    default:
      return <Paragraph node={node} {...context} />
  }
}

function Heading({ node, styles, textStyle }: Context & { node: MarkdownNode }) {
  const level = Number(node.tag.slice(1)) as 1 | 2 | 3 | 4 | 5 | 6
  return (
    <Text
      role="heading"
      aria-level={level}
      style={[
        textStyle,
        styles[`heading${level}`],
        layout.heading,
        node.index === 0 && layout.first,
      ]}
    >
      {/* Bold letters keep the size of the heading. */}
      <Inline nodes={node.children} styles={{ ...styles, strong: { fontWeight: '700' } }} />
    </Text>
  )
}

const hasPicture = ({ type, children }: MarkdownNode): boolean =>
  type === 'image' || children.some(hasPicture)

/** Pictures stand between the lines of a text, not in them. */
function runsOf(nodes: readonly MarkdownNode[]) {
  const runs: MarkdownNode[][] = []
  let isTextOpen = false
  for (const node of nodes) {
    const isPicture = hasPicture(node)
    if (!isPicture && isTextOpen) runs.at(-1)!.push(node)
    else if (isPicture || !/break$/.test(node.type)) runs.push([node])
    else continue
    isTextOpen = !isPicture
  }
  return runs
}

function Paragraph({ node, styles, textStyle }: Context & { node: MarkdownNode }) {
  return runsOf(node.children).map(run =>
    run.some(hasPicture) ? (
      <Pictures key={run[0]!.index} nodes={run} styles={styles} />
    ) : (
      <Text key={run[0]!.index} style={[textStyle, !node.isTight && layout.block]}>
        <Inline nodes={run} styles={styles} />
      </Text>
    ),
  )
}

type InlineProps = { nodes: readonly MarkdownNode[]; styles: MarkdownStyles }

const Pictures = ({ nodes, styles }: InlineProps) =>
  nodes.map(node =>
    node.type === 'image' ? (
      <Picture key={node.index} node={node} styles={styles} />
    ) : (
      <Pictures key={node.index} nodes={node.children} styles={styles} />
    ),
  )

function Picture({ node, styles }: { node: MarkdownNode; styles: MarkdownStyles }) {
  const { caption, alignment } = captionOf(node.content)
  return (
    <View style={styles.image}>
      <FitFastImage
        source={String(node.attributes.src)}
        extraSpace={40}
        contentFit="contain"
        style={layout.picture}
      />
      {caption !== '' && <Text style={[styles.caption, { textAlign: alignment }]}>{caption}</Text>}
    </View>
  )
}

const MAY_OPEN = /^(?:https?|mailto|qor):/i

const Inline = ({ nodes, styles }: InlineProps) =>
  nodes.map(({ type, content, attributes, children, index }) => {
    if (type === 'text') return content
    if (/break$/.test(type)) return '\n'
    const address = type === 'link' ? String(attributes.href) : ''
    const isLink = MAY_OPEN.test(address)
    const style = type === 'link' && !isLink ? undefined : styles[type as 'strong']
    return (
      <BaseText key={index} style={style} onPress={isLink ? () => openWeb(address) : undefined}>
        {content || <Inline nodes={children} styles={styles} />}
      </BaseText>
    )
  })

const layout = StyleSheet.create({
  block: { marginBottom: spacing.spacing_10 },
  heading: { marginTop: spacing.spacing_10, marginBottom: spacing.spacing_05 },
  first: { marginTop: 0 },
  list: { gap: spacing.spacing_05 },
  row: { flexDirection: 'row' },
  cell: { flex: 1, padding: spacing.spacing_05 },
  picture: { maxWidth: '100%' },
})
