import {useState} from 'react'
import {View} from 'react-native'
import {CardSheet} from '@/core/sheets/CardSheet'
import {useVandra} from '@/design-system/theme/useVandra'
import {agentText} from '../texts/agentText'
import {type IconLabel, IconLabelList} from './IconLabelList'
import {MoreButton} from './MoreButton'

export const SHOWN_AT_FIRST = 3

interface ListPreviewProps {
  /** Stands over the whole list. */
  title: string
  items: readonly IconLabel[]
}

/** The first few of a list, and a sheet with all of it. */
export function ListPreview({title, items}: ListPreviewProps) {
  const {spacing} = useVandra()
  const [isOpen, setOpen] = useState(false)
  const more = items.length - SHOWN_AT_FIRST
  return (
    <View style={{gap: spacing('x4')}}>
      <IconLabelList items={items.slice(0, SHOWN_AT_FIRST)} />
      {more > 0 && <MoreButton label={agentText('view_n_more', {n: more})} onPress={() => setOpen(true)} />}
      <CardSheet isVisible={isOpen} title={title} onClosePress={() => setOpen(false)}>
        <IconLabelList items={items} />
      </CardSheet>
    </View>
  )
}
