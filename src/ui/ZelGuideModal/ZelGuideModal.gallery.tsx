import { GuideModal } from '@/core/feedback/GuideModal'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'

const GUIDE = {
  title: 'What is the total balance?',
  message: 'It adds up the balances of all exchanges that you have connected, in your currency.',
}

export const Gallery = () => (
  <Look name="opens a guide">
    <ZelButton type="border" text="What is this?" onPress={() => GuideModal.show(GUIDE)} />
  </Look>
)
