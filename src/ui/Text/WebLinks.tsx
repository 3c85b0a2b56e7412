import { Children, type ReactNode } from 'react'
import { openWeb } from '@/core/links/openWeb'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText } from '../platform/BaseText'
import { splitAtWebAddresses } from './webAddresses'

// A hidden mark that turns around all that follows: a link behind it reads as another address.
const TURNS = /\u202e/g

/** The content of a text, its web addresses made to open when pressed. */
export function WebLinks({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme()
  return Children.map(children, part =>
    typeof part !== 'string'
      ? part
      : splitAtWebAddresses(part.replace(TURNS, '')).map(({ text, url }, at) =>
          url ? (
            <BaseText key={at} style={{ color: colors.Blue_Shade }} onPress={() => openWeb(url)}>
              {text}
            </BaseText>
          ) : (
            text
          ),
        ),
  )
}
