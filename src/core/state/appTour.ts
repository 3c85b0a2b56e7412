/** The steps of the tours. Each stands for one element on one screen. */
export enum GuideId {
  ApiRegisterProfile = 'api_register_profile',
  ApiRegisterSelectExchange = 'api_register_select_exchange',
  ApiRegisterFast = 'api_register_fast',
  ApiRegisterGuideDoc = 'api_register_guide_doc',
  ApiRegisterGuideInput = 'api_register_guide_input',
  TimelineLike = 'timeline_like',
  TimelineWrite = 'timeline_write',
}

/**
 * Where the element of a step is. In plain numbers: a shared value inside another one can be read on Android's
 * render thread only.
 */
export type AppTourNode = {
  id: GuideId
  maskType: 'rect' | 'circle'
  target: Record<'x' | 'y' | 'width' | 'height', number>
}

/** What happens when a tour leaves a step. */
export type AppTourAction = {
  id: GuideId
  onPreviousPress?: () => void
  onNextPress?: () => void
}

/** The tours themselves. */
export type GuideKey = 'ApiRegister' | 'TimelinePromotion'
