import { showToast } from '@/core/feedback/showToast'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = { text: string; onPress: () => void; isGrey?: boolean }

/** One of the equally wide buttons below the head of a profile. */
export const RowButton = ({ text, onPress, isGrey }: Props) => (
  <ZelButton
    type="border"
    heightSize="small"
    widthSize="full"
    text={text}
    disabled={isGrey}
    onPress={onPress}
  />
)

/** Says why a grey button leads nowhere. */
export const explain = (reason: MessageKeyIn<'Profile.HeaderButtons'>) =>
  showToast({
    type: 'default',
    iconType: 'notice',
    text: getMessage(`Profile.HeaderButtons.${reason}`),
  })
