import { LiText } from '@/ui/LiText/LiText'

/** Something to keep in mind, as dark as its marked words: those would look less important than the rest. */
export const Reminder = ({ text }: { text: string }) => <LiText text={text} color="Gray02" />
