import { Look } from '../gallery/Look'
import { Text } from './Text'

const LONG =
  'Profit and loss of all connected exchanges, added up in your currency and brought up to date every minute.'

export const Gallery = () => (
  <>
    <Look name="size: small, normal, large">
      <Text size="small">Total balance 12,345.67</Text>
      <Text>Total balance 12,345.67</Text>
      <Text size="large">Total balance 12,345.67</Text>
    </Look>
    <Look name="weight: normal, bold, light">
      <Text>총 자산 12,345.67</Text>
      <Text weight="bold">총 자산 12,345.67</Text>
      <Text weight="light">총 자산 12,345.67</Text>
    </Look>
    <Look name="font and color, by their names in the theme">
      <Text font="display3">12,345.67</Text>
      <Text font="caption1" color="Gray03">
        updated a minute ago
      </Text>
    </Look>
    <Look name="style beats size">
      <Text size="large" style={{ fontSize: 20, lineHeight: 26 }}>
        20 points
      </Text>
    </Look>
    <Look name="enableLink">
      <Text enableLink>
        Read www.quillorn.example/help, then (https://quillorn.example/a_(b)?c=1). Nothing else
        links.
      </Text>
    </Look>
    <Look name="one line, cut">
      <Text numberOfLines={1}>{LONG}</Text>
    </Look>
    <Look name="one line, shrinking to fit">
      <Text numberOfLines={1} adjustsFontSizeToFit>
        {LONG}
      </Text>
    </Look>
    <Look name="two lines, shrinking to fit">
      <Text numberOfLines={2} adjustsFontSizeToFit size="large">
        {LONG}
      </Text>
    </Look>
  </>
)
