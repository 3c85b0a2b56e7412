import { lazy, memo, Suspense } from 'react'
import type { MarkdownStyles } from './styles'

// The parser is large, and few screens show such texts.
const Markdown = lazy(() => import('./Markdown').then(module => ({ default: module.Markdown })))

type Props = {
  /** The markdown text. */
  children?: string
  /** Takes the place of the theme's styles, those of pictures and captions included. */
  customStyles?: MarkdownStyles
}

export const ZelMarkdown = memo(function ZelMarkdown({ children = '', customStyles }: Props) {
  return (
    <Suspense>
      <Markdown text={children} customStyles={customStyles} />
    </Suspense>
  )
})
