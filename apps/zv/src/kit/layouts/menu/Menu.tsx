import {Fragment} from 'react'
import {Divider} from '@/design-system/divider/Divider'
import {MenuItem, type MenuRecord} from './MenuItem'

export interface MenuEntry extends MenuRecord {
  id?: string
  notificationCount?: number
}

interface MenuProps<Entry extends MenuEntry> {
  items: readonly Entry[]
  onPress: (item: Entry) => void
}

/** Rows that lead somewhere, with lines between them. */
export const Menu = <Entry extends MenuEntry>({items, onPress}: MenuProps<Entry>) =>
  items.map((item, index) => (
    <Fragment key={item.code}>
      {index > 0 && <Divider style={{marginHorizontal: 12}} />}
      <MenuItem item={item} id={item.id} notificationCount={item.notificationCount} onPress={onPress} />
    </Fragment>
  ))
