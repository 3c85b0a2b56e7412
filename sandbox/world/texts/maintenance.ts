import { daySeconds, now } from '../world'

const daysToSunday = 7 - new Date().getUTCDay()
const evening = (Math.floor(now() / daySeconds) + daysToSunday) * daySeconds + 20 * 3600

const dayIn = (language: string, timeZone: string) =>
  new Intl.DateTimeFormat(language, {
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    timeZone,
  }).format(evening * 1000)

/** The next maintenance, wherever it is told of: it begins on a Sunday, in Korea on Monday morning. */
export const maintenance = {
  en: `Quillorn will be updated on ${dayIn('en', 'UTC')}, between 20:00 and 21:00 (UTC). Rankings and copy trading will keep working. Portfolios may update a few minutes late, and new exchange keys can only be added once the update is complete. Thank you for your patience!`,
  ko: `${dayIn('ko', 'Asia/Seoul')} 오전 5시부터 6시까지 서버 점검을 진행합니다. 랭킹과 카피 트레이딩은 평소처럼 이용할 수 있지만 포트폴리오 반영이 몇 분 늦어질 수 있으며, 새 API 키는 점검이 끝난 뒤 등록할 수 있습니다. 이용에 참고해 주세요.`,
}
