import { useState } from 'react'
import { Look } from '../gallery/Look'
import { LabelValueRow } from '../LabelValueRow/LabelValueRow'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { PrivacyBlur } from './PrivacyBlur'

const guide = (
  <Text font="bodyMedium2_Bold" style={{ textAlign: 'center', paddingTop: 40 }}>
    {'🔒\nThis portfolio is set to private'}
  </Text>
)

/**
 * At 50 per row, a height of 150 gives three hazy rows and 50 gives one.
 */
export function Gallery() {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Look name="rows">
        <PrivacyBlur isOn={isOn} height={150}>
          <LabelValueRow label="BTC" value="$12,345.67" />
        </PrivacyBlur>
        <ZelButton type="fill" text="Hide or show" onPress={() => setIsOn(!isOn)} />
      </Look>
      <Look name="a graph, with a guide over it">
        <PrivacyBlur isOn look="chart" height={220} guide={guide}>
          <Text>Never drawn</Text>
        </PrivacyBlur>
      </Look>
      <Look name="a single row">
        <PrivacyBlur isOn height={50}>
          <Text>Never drawn</Text>
        </PrivacyBlur>
      </Look>
    </>
  )
}
