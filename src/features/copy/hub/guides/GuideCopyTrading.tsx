import { serviceLinks } from '@/core/config/serviceLinks'
import { useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { CopyingDrawing } from './CopyingDrawing'
import { RoleGuide } from './RoleGuide'

const family = 'CopyTrading.GuideCopyTrading'

/** What it means to copy a leader. */
export function GuideCopyTrading() {
  useLogEnterPage('Guide CopyTrading')
  return (
    <RoleGuide
      body={getMessage(`${family}.body`)}
      picture={<CopyingDrawing />}
      lists={[
        {
          title: getMessage(`${family}.list.title`),
          lines: (['one', 'two', 'three', 'four', 'five'] as const).map(line =>
            getMessage(`${family}.list.${line}`),
          ),
        },
        { title: getMessage(`${family}.benefit`), lines: [getMessage(`${family}.list.six`)] },
      ]}
      questionsTitle={getMessage(`${family}.faq`)}
      questions={([1, 2, 3, 4] as const).map(number => getMessage(`${family}.faq${number}`))}
      articles={serviceLinks.copyTradingArticles}
      support={getMessage(`${family}.support`)}
      event="guide_copytrading"
    />
  )
}
