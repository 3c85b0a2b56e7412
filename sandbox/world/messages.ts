import type { User } from './users'
import { daySeconds, now } from './world'

const message = (id: string, app: string, en: string, ko: string, more: object = {}) => ({
  id,
  priority: 1,
  action_url: { app },
  text: { en, ko },
  emoji: '🎁',
  button_text: { en: 'See more', ko: '자세히' },
  button_url: {
    app_en: 'qor://x?link=navigate_screen&route=SuggestedTrader',
    app_ko: 'qor://x?link=navigate_screen&route=SuggestedTrader',
  },
  end_at: now() + 7 * daySeconds,
  ...more,
})

const all = () => [
  message('no-route', 'Moonbase', 'Nobody sees this', '아무도 볼 수 없습니다', { priority: 9 }),
  message('portfolio', 'ProfileMine', 'Your portfolio has a new chart', '새 차트를 확인하세요', {
    priority: 5,
    button_text: undefined,
  }),
  message('feed', 'Timeline', 'Earn LP for your posts', '글을 쓰고 LP를 받으세요', {
    priority: 4,
    button_url: { app_en: 'qor://x?link=navigate_screen&route=SuggestedTrader' },
  }),
  message(
    'long',
    'Account',
    'This message has as many letters as the service allows for, which is one hundred and twenty, and so it needs more lines.',
    '이 메시지는 서비스가 허용하는 만큼 깁니다. 그래서 작은 휴대전화에서는 한 줄에 들어가지 않고 여러 줄로 나뉘어 보여야 합니다. 길어도 단추와 겹치거나 화면 밖으로 나가서는 안 되며, 끝까지 읽을 수 있어야 합니다.',
    { priority: 3 },
  ),
  message('over', 'CopyTrading', 'The summer league is open', '여름 리그가 열렸습니다', {
    priority: 2,
    end_at: String(now() - daySeconds),
  }),
]

/** Only one account has any: they would lie over everybody else's screens. */
export const messagesTo = ({ id }: User) =>
  id === '3602'
    ? (['en', 'ko'] as const).flatMap(language =>
        all().map(each => ({ ...each, id: `${each.id}-${language}`, language })),
      )
    : []
