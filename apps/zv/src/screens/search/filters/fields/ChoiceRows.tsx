import {View} from 'react-native'
import {getFilterFieldOptionsId} from '@/core/automation/filterIds'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {useVandra} from '@/design-system/theme/useVandra'
import type {FilterChoice} from '@zv/criteria/config/filterReference'
import {ChoiceChips} from './ChoiceChips'
import {tickedOf, toggled, toggledAll} from './tickedCodes'

interface ChoiceRowsProps {
  /** The filter, for automation ids. */
  id: string
  choices: readonly FilterChoice[]
  codes: readonly string[]
  onChange: (codes: string[]) => void
  /** What lies below a choice shows before it is ticked, too. */
  isUnfolded?: boolean
  /** A row's automation id, from that of its place. */
  idOf?: (place: string) => string
}

/** Choices one below the other. Those that stand for several have them as chips below. */
export function ChoiceRows({id, choices, codes, onChange, isUnfolded, idOf = place => place}: ChoiceRowsProps) {
  const {spacing} = useVandra()
  const places = getFilterFieldOptionsId(id, choices.length)
  return choices.map((choice, index) => {
    const ticked = tickedOf([choice], codes)
    return (
      <View key={choice.code} {...injectGroupId(`checkbox-${choice.code}`)}>
        <Checkbox
          checked={ticked}
          style={{paddingVertical: spacing('x3'), paddingHorizontal: 0}}
          onCheckedChange={() => onChange(toggledAll([choice], codes))}
          {...injectViewId(idOf(places[index]))}
        >
          <Checkbox.Label>{choice.description}</Checkbox.Label>
        </Checkbox>
        {choice.children?.length && (isUnfolded || ticked) ? (
          <View style={{paddingBottom: spacing('x2')}}>
            <ChoiceChips
              id={id}
              name={choice.description}
              choices={choice.children}
              codes={codes}
              onPress={code => onChange(toggled(codes, code))}
            />
          </View>
        ) : null}
      </View>
    )
  })
}
