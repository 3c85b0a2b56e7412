import { serviceLinks } from '@/core/config/serviceLinks'
import { useLogEnterPage } from '@/core/telemetry/events'
import { textsOf } from '@/i18n/getMessage'
import { CopyingDrawing } from './CopyingDrawing'
import { RoleGuide } from './RoleGuide'

const text = textsOf('CopyTrading.GuideCopyTrading')

/** What it means to copy a leader. */
export function GuideCopyTrading() {
  useLogEnterPage('Guide CopyTrading')
  return (
    <RoleGuide
      body={text('body')}
      picture={<CopyingDrawing />}
      lists={[
        {
          title: text('list.title'),
          lines: (['one', 'two', 'three', 'four', 'five'] as const).map(line =>
            text(`list.${line}`),
          ),
        },
        { title: text('benefit'), lines: [text('list.six')] },
      ]}
      questionsTitle={text('faq')}
      questions={([1, 2, 3, 4] as const).map(number => text(`faq${number}`))}
      articles={serviceLinks.copyTradingArticles}
      support={text('support')}
      event="guide_copytrading"
    />
  )
}
