import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { TextLink } from './TextLink'

export const Gallery = () => (
  <>
    <Look name="default">
      <TextLink text="Forgot password?" onPress={logged('onPress')} />
    </Look>
    <Look name="bold">
      <TextLink weight="bold" text="Pre-Pay" onPress={logged('onPress')} />
    </Look>
    <Look name="on its way">
      <TextLink isLoading text="My Portfolio" onPress={logged('onPress')} />
    </Look>
    <Look name="quiet, with an icon">
      <TextLink
        text="Update permissions"
        icon="arrow-square-out"
        color="Gray02"
        onPress={logged('onPress')}
      />
    </Look>
  </>
)
