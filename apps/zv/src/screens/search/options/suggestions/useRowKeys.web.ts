import {useEffect, useId, useState} from 'react'
import type {TextInputKeyPressEvent, TextInputProps, ViewProps} from 'react-native'
import {type RowKeys, type Rows, TEXT_ROW} from './rowKeys.types'

const STEPS: Partial<Record<string, number>> = {ArrowDown: 1, ArrowUp: -1}

/** The arrow keys move through the rows while the cursor stays in the field, as screen readers know it from other search fields. */
export function useRowKeys({text, count, preset}: Rows): RowKeys {
  const id = useId()
  const [choice, setChoice] = useState<{text: string; row: number}>()
  const isChosen = choice?.text === text && choice.row < count
  const marked = isChosen ? choice.row : preset

  useEffect(() => {
    if (isChosen) document.getElementById(`${id}${marked}`)?.scrollIntoView({block: 'nearest'})
  }, [id, isChosen, marked])

  const isOpen = text !== ''
  return {
    marked,
    isChosen,
    inputProps: {
      role: 'combobox',
      'aria-expanded': isOpen,
      'aria-autocomplete': 'list',
      'aria-controls': isOpen ? id : undefined,
      'aria-activedescendant': isOpen && marked !== undefined ? `${id}${marked}` : undefined,
      onKeyPress(event: TextInputKeyPressEvent) {
        const step = isOpen && STEPS[event.nativeEvent.key]
        if (!step) return
        // The cursor would jump to the start or the end of the text.
        event.preventDefault()
        setChoice({text, row: Math.min(Math.max((marked ?? TEXT_ROW) + step, TEXT_ROW), count - 1)})
      },
    } as TextInputProps,
    // Phones know no such role.
    listProps: {id, role: 'listbox' as ViewProps['role']},
    rowProps: row => ({id: `${id}${row}`, role: 'option', 'aria-selected': row === marked, tabIndex: -1}),
  }
}
