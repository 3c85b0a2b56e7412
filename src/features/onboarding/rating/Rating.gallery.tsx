import { Look } from '@/ui/gallery/Look'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ReviewModal } from './ReviewModal'

async function ask(userName: string) {
  await ReviewModal.isMounted
  ReviewModal.show({
    userId: '1',
    userName,
    pageName: 'Gallery',
    triggerDate: '2024.09.12.10:00',
  })
}

export const Gallery = () => (
  <Look name="where the store takes ratings">
    <ZelButton type="border" text="Ask" onPress={() => void ask('PolarTrader')} />
    <ZelButton
      type="border"
      text="Ask a long name"
      onPress={() => void ask('A name of 25 letters long')}
    />
  </Look>
)
