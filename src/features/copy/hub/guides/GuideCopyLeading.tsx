import { serviceLinks } from '@/core/config/serviceLinks'
import { useLogEnterPage } from '@/core/telemetry/events'
import { textsOf } from '@/i18n/getMessage'
import { LeadingDrawing } from '../shared/LeadingDrawing'
import { RoleGuide } from './RoleGuide'

const text = textsOf('CopyTrading.GuideCopyLeading')

/** What it means to be copied. */
export function GuideCopyLeading() {
  useLogEnterPage('Guide CopyLeading')
  return (
    <RoleGuide
      body={text('body')}
      picture={<LeadingDrawing />}
      lists={[{ title: text('benefit'), lines: [text('one')] }]}
      questionsTitle={text('faq')}
      questions={([1, 2, 3, 4, 5, 6, 7] as const).map(number => text(`faq${number}`))}
      articles={serviceLinks.copyLeadingArticles}
      support={text('support')}
      event="guide_copyleading"
    />
  )
}
