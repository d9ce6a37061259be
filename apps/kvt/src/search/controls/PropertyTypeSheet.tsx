import {CardSheet} from '@/core/sheets/CardSheet'
import {textsFrom} from '@kvt/base/texts'
import {PropertyTypes} from './PropertyTypes'

const t = textsFrom({type: 'Property type'})

interface PropertyTypeSheetProps {
  isVisible: boolean
  chosen: string | null
  onChoose: (id: string) => void
  onClose: () => void
}

/** It closes with the choice. */
export function PropertyTypeSheet({isVisible, chosen, onChoose, onClose}: PropertyTypeSheetProps) {
  function choose(id: string) {
    onClose()
    if (id !== chosen) onChoose(id)
  }
  return (
    <CardSheet isVisible={isVisible} title={t('type')} onClosePress={onClose}>
      <PropertyTypes chosen={chosen} onChoose={choose} />
    </CardSheet>
  )
}
