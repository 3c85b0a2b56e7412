/*
 * Shows the placeholder with text alone, with a drawn icon and with a button. The second passes an
 * element, which keeps its own size and colour, and a text with a line break; the third passes an
 * icon's name and leaves size and colour to the view.
 */
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelButton } from '../ZelButton/ZelButton'
import { EmptyView } from './EmptyView'

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="text">
        <EmptyView text="There are no trades yet." />
      </Look>
      <Look name="icon">
        <EmptyView
          icon={<Icon name="magnifying-glass" size={40} color={colors.Gray04} />}
          text={'검색 결과가 없습니다.\n다른 닉네임으로 검색해 주세요.'}
        />
      </Look>
      <Look name="with a way to change that">
        <EmptyView
          icon="bell"
          text="No alerts yet."
          button={<ZelButton type="fill" text="Add one" onPress={logged('add')} />}
        />
      </Look>
    </>
  )
}
