import { serviceLinks } from '@/core/config/serviceLinks'
import { useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { LeadingDrawing } from '../shared/LeadingDrawing'
import { RoleGuide } from './RoleGuide'

const family = 'CopyTrading.GuideCopyLeading'

/** What it means to be copied. */
export function GuideCopyLeading() {
  useLogEnterPage('Guide CopyLeading')
  return (
    <RoleGuide
      body={getMessage(`${family}.body`)}
      picture={<LeadingDrawing />}
      lists={[{ title: getMessage(`${family}.benefit`), lines: [getMessage(`${family}.one`)] }]}
      questionsTitle={getMessage(`${family}.faq`)}
      questions={([1, 2, 3, 4, 5, 6, 7] as const).map(number =>
        getMessage(`${family}.faq${number}`),
      )}
      articles={serviceLinks.copyLeadingArticles}
      support={getMessage(`${family}.support`)}
      event="guide_copyleading"
    />
  )
}
