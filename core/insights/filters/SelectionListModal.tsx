/*
 * Offers sizes as radio buttons in a sheet and reports the code that was pressed. Whether it is
 * open and what is selected both come from the caller, so a press alone neither closes the sheet
 * nor moves the mark.
 */
import {sharedId} from '@/core/automation/sharedId'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Divider} from '@/design-system/divider/Divider'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import type {SizeOption} from './filters'

interface SelectionListModalProps {
  /** Base of the header's automation ids. */
  id: string
  isVisible: boolean
  title: string
  /**
   * Codes serve as keys and as radio values, so they must differ from each other. The automation
   * ids count positions instead: a row put in front moves all the later ones by one.
   */
  options: readonly SizeOption[]
  /** Its code. */
  selectedOption: string
  /**
   * Asks to be closed; the sheet goes once isVisible turns false.
   */
  onHideRequest: () => void
  onPressItem: (code: string) => void
}

/** Sizes, of which a press chooses one. */
export function SelectionListModal({id, isVisible, title, options, selectedOption, onHideRequest, onPressItem}: SelectionListModalProps) {
  return (
    <CardSheet
      title={title}
      titleProps={sharedId(`${id}-title`)}
      closeButtonProps={sharedId(`${id}-button`)}
      isVisible={isVisible}
      onClosePress={onHideRequest}
    >
      <RadioGroup value={selectedOption} onValueChange={onPressItem}>
        {options.map(({code, description}, index) => [
          index > 0 && <Divider key={`${code} line`} />,
          <RadioGroup.Radio key={code} value={code} {...sharedId(`sizeSelectionModalItem-${index}`)}>
            <RadioGroup.Radio.Label>{description}</RadioGroup.Radio.Label>
          </RadioGroup.Radio>,
        ])}
      </RadioGroup>
    </CardSheet>
  )
}
