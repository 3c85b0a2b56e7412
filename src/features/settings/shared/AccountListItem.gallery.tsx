/*
 * Shows `AccountListItem` in the gallery, one row for each look that the `name` of `Look` lists,
 * in the same order.
 */
import { logged } from '@/ui/gallery/log'
import { Look } from '@/ui/gallery/Look'
import { Icon } from '@/ui/Icon/Icon'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { AccountListItem } from './AccountListItem'

/**
 * One logged handler serves every row that can be pressed. The last row has none, as it takes no
 * touch.
 */
const press = logged('onPress')

/**
 * The long address shows how a value is cut to one line. The last row needs `hideChevron` besides
 * `disableTouch`, which by itself leaves the chevron standing.
 */
export const Gallery = () => (
  <Look name="title, value, long value, two values, icon, badge, being saved, without touch">
    <AccountListItem title="Change Password" onPress={press} />
    <AccountListItem title="Phone Number" value="+821012345678" onPress={press} />
    <AccountListItem
      title="Email"
      value="a.very.long.address.of.somebody@trading.example.com"
      onPress={press}
    />
    <AccountListItem title="Version" value="1.4.2" subValue="May 4, 2026" onPress={press} />
    <AccountListItem title="Flag" rightIcon={<Icon name="flag" size={20} />} onPress={press} />
    <AccountListItem title="Update" onPress={press}>
      <ZelTextBadge text="New" />
    </AccountListItem>
    <AccountListItem title="Marketing" value="Agree" isLoading onPress={press} />
    <AccountListItem title="Member since" value="2024" disableTouch hideChevron />
  </Look>
)
