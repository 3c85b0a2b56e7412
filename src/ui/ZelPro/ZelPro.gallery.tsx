import { View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { BadgeSize, ZelPro } from './ZelPro'

export const Gallery = () => (
  <>
    <Look name="small">
      <ZelPro />
    </Look>
    <Look name="middle">
      <ZelPro badgeSize={BadgeSize.middle} />
    </Look>
    <Look name="beside its title, with containStyle">
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Text weight="bold">{getMessage('ApiList.ApiEditor.copyIpAddress.pro.title')}</Text>
        <ZelPro containStyle={{ marginLeft: 5 }} />
      </View>
    </Look>
  </>
)
