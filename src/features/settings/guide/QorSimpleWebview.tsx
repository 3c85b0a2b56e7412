import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { WebPage } from '@/ui/platform/WebPage'

/** A web page under the title that its opener gives it. */
export function QorSimpleWebview({ route }: ScreenProps<'QorSimpleWebview'>) {
  const { url = '' } = route.params ?? {}
  return /^https?:\/\//i.test(url) ? <LoggedPage url={url} /> : null
}

function LoggedPage({ url }: { url: string }) {
  useLogEnterPage('Simple webview')
  return <WebPage url={url} />
}
