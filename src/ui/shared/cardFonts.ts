import { NotoSansKR_400Regular } from '@expo-google-fonts/noto-sans-kr/400Regular'
import { NotoSansKR_700Bold } from '@expo-google-fonts/noto-sans-kr/700Bold'
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular'
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold'
import { loadAsync } from 'expo-font'

const files = {
  'NotoSansKR-Regular': NotoSansKR_400Regular,
  'NotoSansKR-Bold': NotoSansKR_700Bold,
  'Roboto-Regular': Roboto_400Regular,
  'Roboto-Bold': Roboto_700Bold,
}

/**
 * The fonts of the share card, once they are there. A text that names one has no `fontWeight`: with a weight of 700
 * Android looks for another font.
 */
export const cardFonts = Promise.all(
  Object.entries(files).map(([name, file]) =>
    // The system's regular font stands in for one that can't be loaded.
    loadAsync(name, file).catch(() => {}),
  ),
)
