import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { LiText } from './LiText'

export const Gallery = () => (
  <>
    <Look name="default">
      <LiText text="The key must allow <tag bold=true>reading</tag> and nothing else." />
      <LiText text="A line that is too long for its row goes on below its own beginning, not below the marker." />
      <LiText listText="2." text="An own marker" />
    </Look>
    <Look name="feature">
      <LiText
        type="feature"
        text="The service needs the IP addresses on your list."
        buttonText="Copy them"
        onPress={logged('onPress')}
      />
    </Look>
    <Look name="with content behind">
      <LiText text="Smallest balance">
        <Text weight="bold">$100</Text>
      </LiText>
    </Look>
  </>
)
