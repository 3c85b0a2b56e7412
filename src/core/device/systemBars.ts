import { setStyle } from 'expo-navigation-bar'
import { setBackgroundColorAsync } from 'expo-system-ui'

export const systemBars = {
  /** Android draws its buttons over the app, whose own background is therefore the bar's colour. */
  setNavigationBar({ lightButtons }: { color: string; lightButtons: boolean }) {
    // The library passes nothing on twice, and a window that Android has made anew would go without it.
    setStyle(lightButtons ? 'dark' : 'light')
    setStyle(lightButtons ? 'light' : 'dark')
  },
  setWindowBackground: (color: string) => void setBackgroundColorAsync(color).catch(() => {}),
}
