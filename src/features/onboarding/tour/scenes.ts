import { getLocalUpdateTime } from '@/core/display/utcOffset'
import { GuideId, type GuideKey } from '@/core/state/appTour'
import { getMessage } from '@/i18n/getMessage'

/** What a tour says about one element. */
export type AppTourScene = {
  id: GuideId
  title: string
  describe: string
  /** How long the way from here takes, in milliseconds: the next screen has to come, and may have to scroll. */
  prevDelay?: number
  nextDelay?: number
  isAlwaysTooltipBelow?: boolean
  /** There is no cross. */
  closeDisable?: boolean
}

type Texts =
  | 'ApiRegisterProfile'
  | 'ApiRegisterSelectExchange'
  | 'ApiRegisterFast'
  | 'ApiRegisterGuideDoc'
  | 'ApiRegisterGuideInput'

const registerScene = (
  name: Texts,
  more: Omit<AppTourScene, 'id' | 'title' | 'describe'>,
): AppTourScene => ({
  id: GuideId[name],
  title: getMessage(`AppTour.AppTourData.${name}.title`),
  describe: getMessage(`AppTour.AppTourData.${name}.desc`),
  ...more,
})

const tours: Record<GuideKey, () => AppTourScene[]> = {
  ApiRegister: () => [
    registerScene('ApiRegisterProfile', { nextDelay: 100, isAlwaysTooltipBelow: true }),
    registerScene('ApiRegisterSelectExchange', { nextDelay: 300 }),
    registerScene('ApiRegisterFast', {
      prevDelay: 300,
      nextDelay: 1500,
      isAlwaysTooltipBelow: true,
    }),
    registerScene('ApiRegisterGuideDoc', { prevDelay: 500, nextDelay: 1200 }),
    registerScene('ApiRegisterGuideInput', { prevDelay: 1200, closeDisable: true }),
  ],
  TimelinePromotion: () => [
    {
      id: GuideId.TimelineLike,
      title: getMessage('AppTour.AppTourData.TimelineLike.title'),
      describe: getMessage('AppTour.AppTourData.TimelineLike.desc', getLocalUpdateTime()),
      nextDelay: 300,
      closeDisable: true,
    },
    {
      id: GuideId.TimelineWrite,
      title: getMessage('AppTour.AppTourData.TimelineWrite.title'),
      describe: getMessage('AppTour.AppTourData.TimelineWrite.desc', getLocalUpdateTime()),
      closeDisable: true,
    },
  ],
}

/** The scenes of a tour, in the current language. */
export const scenesOf = (key: GuideKey) => tours[key]()
