import { environment } from './environment'

/** Addresses that texts and screens name: the service's own pages, its help centre and its support. */
export const serviceLinks = {
  web: environment.webUrl,
  helpCentre: 'https://help.quillorn.example',
  messengerHelpCentre: 'https://quillorn.helpdesk.example',
  supportEmail: 'support@quillorn.example',
  businessInquiry: {
    en: 'https://forms.example/quillorn-business-en',
    ko: 'https://forms.example/quillorn-business-ko',
  },
}
