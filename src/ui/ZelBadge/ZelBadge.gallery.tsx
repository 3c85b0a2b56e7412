import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelBadge, type BadgeType } from './ZelBadge'

const BELL = { width: 20, height: 20, extraSpaceVer: 3, extraSpaceHor: 3 }
const MENU = { width: 24, height: 24, extraSpaceVer: -4, extraSpaceHor: 4 }
const row = { flexDirection: 'row', gap: 28 } as const

export const Gallery = () => (
  <>
    <Look name="large: 0, 7, 12, 100, 12345">
      <View style={row}>
        {[0, 7, 12, 100, 12_345].map(count => (
          <ZelBadge key={count} count={count} size={BELL} SVG={<Icon name="bell" size={20} />} />
        ))}
      </View>
    </Look>
    <Look name="small, new, warning, any other">
      <View style={row}>
        {['small', 'new', 'warning', 'other'].map(type => (
          <ZelBadge
            key={type}
            type={type as BadgeType}
            size={BELL}
            SVG={<Icon name="bell" size={20} />}
          />
        ))}
      </View>
    </Look>
    <Look name='position "bottom": as in the account menu'>
      <View style={row}>
        {(['large', 'small', 'new', 'warning'] as const).map(type => (
          <ZelBadge
            key={type}
            type={type}
            count={3}
            position="bottom"
            size={MENU}
            SVG={<Icon name="wallet" />}
          />
        ))}
      </View>
    </Look>
    <Look name="largeBadgeStyle, largeTextStyle">
      <View style={row}>
        {(['large', 'new'] as const).map(type => (
          <ZelBadge
            key={type}
            type={type}
            count={42}
            size={BELL}
            SVG={<Icon name="bell" size={20} />}
            largeBadgeStyle={{ paddingHorizontal: 7 }}
            largeTextStyle={{ fontSize: 12, lineHeight: 13 }}
          />
        ))}
      </View>
    </Look>
  </>
)
