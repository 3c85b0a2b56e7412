import { atom, type PrimitiveAtom } from 'jotai'
import { createContext, use } from 'react'
import { makeMutable, type SharedValue } from 'react-native-reanimated'
import type { UserProfile } from '@/core/profiles/profile'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import type { SnsCardFormat } from './designs'
import {
  findKeyWithHighestDuringDate,
  storeCard,
  storedCard,
  type SnsCardItem,
  type SnsCardPeriod,
} from './settings'

const SLOGANS = 6

type Fields = {
  type: SnsCardFormat
  isFrontActive: boolean
  /** What the front shows, the first of them large. */
  activeItem: SnsCardItem[]
  duringDate: SnsCardPeriod
  isShowingName: boolean
  /** Known after the first layout: the shared picture is drawn once, and must not begin anew. */
  isNameOnOneLine: boolean
  isSloganOnOneLine: boolean
}

/** One card while it is designed. Its pieces and its sheets each read their own field. */
export type Card = {
  /** For whom it was opened: by the time a sheet closes, another account may be current. */
  userId: string
  slogan: string
  fields: { [Name in keyof Fields]: PrimitiveAtom<Fields[Name]> }
  /** From -1 to 0 as the sheet of its settings opens. */
  editModalStatus: SharedValue<number>
}

export function createCard(userId: string, profile?: UserProfile): Card {
  const { type, activeItem, isShowingName } = storedCard(userId)
  const slogan = Math.floor(Math.random() * SLOGANS)
  return {
    userId,
    slogan: getMessage(`SnsCard.SnsCardBack.slogan${slogan}` as `SnsCard.SnsCardBack.${Slogan}`),
    fields: {
      type: atom(type),
      isFrontActive: atom(true),
      activeItem: atom(activeItem),
      duringDate: atom(findKeyWithHighestDuringDate(profile?.profit_summary, activeItem[0])),
      isShowingName: atom(isShowingName),
      isNameOnOneLine: atom(true),
      isSloganOnOneLine: atom(true),
    },
    editModalStatus: makeMutable(-1),
  }
}
type Slogan = MessageKeyIn<'SnsCard.SnsCardBack'> & `slogan${number}`

/** Reaches the pieces of the card, on its screen and in its sheets. */
export const SnsShareContext = createContext<Card | undefined>(undefined)

export function useCard() {
  const card = use(SnsShareContext)
  if (!card) throw new Error('Outside a share card')
  return card
}

export const useCardField = <Name extends keyof Fields>(name: Name): Fields[Name] =>
  useCell(useCard().fields[name] as PrimitiveAtom<Fields[Name]>)

export const readCard = <Name extends keyof Fields>({ fields }: Card, name: Name): Fields[Name] =>
  cellStore.get(fields[name] as PrimitiveAtom<Fields[Name]>)

export const changeCard = <Name extends keyof Fields>(
  { fields }: Card,
  name: Name,
  value: Fields[Name],
) => cellStore.set(fields[name] as PrimitiveAtom<Fields[Name]>, value)

/** Keeps what was chosen for the user's next card. */
export const keepCard = (card: Card) =>
  storeCard(card.userId, {
    format: readCard(card, 'type').id,
    activeItem: readCard(card, 'activeItem'),
    isShowingName: readCard(card, 'isShowingName'),
  })
