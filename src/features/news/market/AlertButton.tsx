import { getMessage } from '@/i18n/getMessage'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = { label?: string; onPress?: () => void }

export const AlertButton = ({ label, onPress }: Props) => (
  <ZelButton
    type="fill"
    heightSize="small"
    text={getMessage('Market.Market.header.price.alert.btn')}
    aria-label={label}
    onPress={onPress}
    containerStyle={{ minWidth: 0 }}
  />
)
