/*
 * Looks like a text field but acts as a button that opens a list in a modal. Whether the list is
 * open is the only state kept here; the choice belongs to the caller, who gets the code through
 * onSelect and passes the new value and its words back in.
 */
import {useState} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {ChevronDownSmallFill} from '@/design-system/icons/ChevronDownSmallFill'
import {FieldHelp} from '@/design-system/text-field/FieldHelp'
import {TextField} from '@/design-system/text-field/TextField'
import {Text} from '@/design-system/text/Text'
import {SelectionListModal} from '@zv/kit/overlays/bottom-sheet/SelectionListModal'

interface SelectFieldProps {
  title: string
  id: string
  arrowId?: string
  /**
   * With no options the field cannot be pressed, so an empty list is never opened.
   */
  options: {code: string; description: string}[]
  value: string | null
  /**
   * The words in the field are given apart from the options, so a value that has dropped out of
   * the list can still be shown.
   */
  shown?: string
  error?: string
  onSelect: (code: string) => void
}

/** A field that opens a list. */
export function SelectField({title, id, arrowId, options, value, shown, error, onSelect}: SelectFieldProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <TextField error={Boolean(error)}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout
        role="button"
        aria-label={shown ? `${title}, ${shown}` : title}
        aria-haspopup="dialog"
        disabled={options.length === 0}
        onPress={() => setOpen(true)}
        {...injectViewId(id)}
      >
        <Text typography="body/s" style={{flex: 1, alignSelf: 'center'}}>
          {shown}
        </Text>
        <TextField.InputLayout.Icon>
          <ChevronDownSmallFill {...injectViewId(arrowId)} />
        </TextField.InputLayout.Icon>
      </TextField.InputLayout>
      <FieldHelp>{error}</FieldHelp>
      <SelectionListModal
        fieldId={id}
        title={title}
        visibility={isOpen}
        options={options}
        selectedOption={value ?? undefined}
        onHideRequest={() => setOpen(false)}
        onPressItem={code => {
          // The list closes here because its visibility hangs on isOpen alone.
          setOpen(false)
          onSelect(code)
        }}
      />
    </TextField>
  )
}
