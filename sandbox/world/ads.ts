import type { World } from './world'

/** The ads between the rows of a ranking. Nobody has booked any in Korean. */
export const nativeAds = ({ origin }: World) => {
  const page = `${origin}/web/en`
  const background = { light: '#e6f4ee', dark: '#12372c' }
  const picture = (id: string) => `${origin}/images/leagues/${id}.svg`
  const ad = (id: string, title: string, description: string, mobile_url: string) => ({
    id,
    title,
    description,
    thumbnail: picture(id),
    mobile_url,
    background,
  })
  return [
    ad('fees', 'Trade for less', '20% off all fees this week', `${page}/event/fees`),
    ad('points', 'Your points are waiting', 'See what you can get', `${page}/account/point`),
    ad('more-points', 'Twice the points', 'Until Sunday', `${page}/account/point?x=1`),
    ad('highlighted', 'Go for gold', 'The Grand Prix is on', `${page}/league/grand-prix`),
    {
      ...ad('dark-only', 'Night shift', 'For those who trade late', `${page}/league/night-owls`),
      background: { dark: '#2d2a6e' },
    },
    ad(
      'long-title',
      'Everything that you always wanted to know about trading futures, but never dared to ask',
      'A course in twelve evenings, with exercises that you can do with play money first',
      `${page}/event/course`,
    ),
    { ...ad('no-picture', 'Plain and simple', '', `${page}/home`), thumbnail: '' },
  ]
}
