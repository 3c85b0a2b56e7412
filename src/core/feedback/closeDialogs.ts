import { Alert } from './Alert'
import { GuideModal } from './GuideModal'
import { LoadingModal } from './LoadingModal'
import { Popup } from './Popup'

/** Takes away whatever asks or tells the user something, without doing any of what it offers. */
export const closeDialogs = () =>
  [Alert, Popup, GuideModal, LoadingModal].forEach(dialog => dialog.drop())
