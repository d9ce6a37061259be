import {useState} from 'react'
import {CardSheet} from '@/core/sheets/CardSheet'
import {agentText} from '../texts/agentText'
import {type IconLabel, IconLabelList} from './IconLabelList'
import {PageSection} from './PageSection'

export const SHOWN_AT_FIRST = 3

interface ListPreviewProps {
  title: string
  /** The title over the whole list. */
  listTitle?: string
  items: readonly IconLabel[]
  testID?: string
}

/** A section with the first few of a list, and a sheet with all of it. */
export function ListPreview({title, listTitle = title, items, testID}: ListPreviewProps) {
  const [isOpen, setOpen] = useState(false)
  const more = items.length - SHOWN_AT_FIRST
  return (
    <PageSection
      title={title}
      testID={testID}
      secondaryButton={more > 0 ? {label: agentText('view_n_more', {n: more}), onPress: () => setOpen(true)} : undefined}
    >
      <IconLabelList items={items.slice(0, SHOWN_AT_FIRST)} />
      <CardSheet isVisible={isOpen} title={listTitle} onClosePress={() => setOpen(false)}>
        <IconLabelList items={items} />
      </CardSheet>
    </PageSection>
  )
}
