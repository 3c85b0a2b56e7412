/*
 * Reads and follows whether the app is in front, with React Native's states narrowed to three
 * names.
 */
import { AppState } from 'react-native'
import type { Unsubscribe } from './emitter'

export type AppStateName = 'active' | 'inactive' | 'background'

/**
 * Anything else, such as React Native's `unknown`, counts as background.
 */
const nameOf = (state: string): AppStateName =>
  state === 'active' || state === 'inactive' ? state : 'background'

export const appState = {
  current: () => nameOf(AppState.currentState),
  listen(fn: (state: AppStateName) => void): Unsubscribe {
    const subscription = AppState.addEventListener('change', state => fn(nameOf(state)))
    return () => subscription.remove()
  },
}
