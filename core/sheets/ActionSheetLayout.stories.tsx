import {useState} from 'react'
import {Button} from '@/design-system/button/Button'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {ActionSheetLayout} from './ActionSheetLayout'

function Live({title, onHighlightedTextPress}: {title: string; onHighlightedTextPress?: () => void}) {
  const [isVisible, setVisible] = useState(false)
  const close = () => setVisible(false)
  return (
    <>
      <Button onPress={() => setVisible(true)}>
        <Button.Text>What now?</Button.Text>
      </Button>
      <ActionSheetLayout isVisible={isVisible} title={title} onClosePress={close} onHighlightedTextPress={onHighlightedTextPress}>
        <ActionSheetLayout.ContentAction title="Rename" prefixIcon={EditPencilWriteOutline} onPress={close} />
        <ActionSheetLayout.ContentAction title="Delete" prefixIcon={DeleteRemoveGarbageWasteTrashCanOutline} onPress={close} />
        <ActionSheetLayout.ContentAction title="Reported" isDisabled onPress={close} />
      </ActionSheetLayout>
    </>
  )
}

export const stories = [
  {title: 'Things to do', render: () => <Live title="My list" />},
  {title: 'A title with a link', render: () => <Live title="Shared with <b>Mei</b>" onHighlightedTextPress={() => {}} />},
]
