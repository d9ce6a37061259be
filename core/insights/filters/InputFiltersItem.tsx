/*
 * Lets one end of a size range be typed into a number field or picked from a list of sizes. Both
 * ways end in the same onChange, and the value shown comes back from the parent through value; the
 * open state of the list is all that is kept here. No limit is undefined towards the parent, but
 * an empty string towards the input and the list, so it is converted at each crossing.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {extractDigits} from '@/core/text/numbers'
import {ChevronDownSmallFill} from '@/design-system/icons/ChevronDownSmallFill'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {TextField} from '@/design-system/text-field/TextField'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/insightTexts'
import type {SizeOption} from './filters'
import {SelectionListModal} from './SelectionListModal'

interface InputFiltersItemProps {
  say: Say
  /** Base of the automation ids of the list. */
  id: string
  testID: string
  title: string
  placeholder: string
  /**
   * Digits as a string, not necessarily one of the options: a typed 620 is kept as '620', and then
   * no row of the list is the selected one.
   */
  value?: string
  options: readonly SizeOption[]
  /**
   * Called at every change of the text, so the parent also sees half-typed sizes: 1, 12, 120,
   * 1200.
   */
  onChange: (size?: string) => void
}

/** A limit to the size, typed or chosen. */
export function InputFiltersItem({say, id, testID, title, placeholder, value, options, onChange}: InputFiltersItemProps) {
  const [isOpen, setOpen] = useState(false)
  const {spacing} = useVandra()
  return (
    <TextField {...sharedId(testID)} style={[styles.field, {gap: spacing('x2')}]}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          aria-label={title}
          {...sharedId(`${testID}-input`)}
          keyboardType="number-pad"
          returnKeyType="done"
          placeholder={placeholder}
          value={value ?? ''}
          onChangeText={text => onChange(extractDigits(text) || undefined)}
        />
        <PlatformPressable
          role="button"
          aria-label={`${title}: ${say('past_transactions.choose_size')}`}
          hitSlop={12}
          onPress={() => setOpen(true)}
        >
          <TextField.InputLayout.Icon>
            <ChevronDownSmallFill />
          </TextField.InputLayout.Icon>
        </PlatformPressable>
      </TextField.InputLayout>
      <SelectionListModal
        id={id}
        isVisible={isOpen}
        title={title}
        options={[{code: '', description: placeholder}, ...options]}
        selectedOption={value ?? ''}
        onHideRequest={() => setOpen(false)}
        onPressItem={code => {
          // The list does not close itself, so it is closed here. The first row carries an empty
          // code, which goes out as undefined and lifts the limit; '750' goes out as it is.
          setOpen(false)
          onChange(code || undefined)
        }}
      />
    </TextField>
  )
}

const styles = StyleSheet.create({field: {flex: 1, flexBasis: 0}})
