/*
 * Shows the chip group in its types and layouts, each story with a state of its own that starts
 * with one chip chosen.
 */
import {useState} from 'react'
import {Icon} from '../../icons/font/Icon'
import type {SelectionOption} from '../choice/SelectionOption'
import {ChipsGroup} from './ChipsGroup'
import {VandraChip} from './VandraChip'

const names = ['Condominium', 'Apartment', 'HDB', 'Terraced house', 'Semi-detached house', 'Bungalow', 'Land', 'Shophouse']

const live = (props: Partial<Parameters<typeof ChipsGroup>[0]>, chosen = 1) =>
  function Live() {
    // The records are built on mount because a press writes into them. `code` is the index, so
    // `chosen` 6 marks "Land".
    const [options, setOptions] = useState<SelectionOption[]>(() =>
      names.map((description, code) => ({
        code,
        description,
        selected: code === chosen,
        prefixIcon: Icon.Building,
        suffixIcon: Icon.ArrowDown,
        onSuffixIconPress: () => {},
      })),
    )
    // The group hands back the array it was given, with its records changed; without the copy
    // React would see the same state and skip the render.
    return <ChipsGroup options={options} onPress={next => setOptions([...next])} {...props} />
  }

export const stories = [
  {title: 'One of them', render: live({})},
  {title: 'Several', render: live({type: 'MULTI_SELECT'})},
  {title: 'Input, action', render: live({type: 'INPUT', withNewDesign: true})},
  {
    title: 'One line, scrolled to the chosen one',
    render: live({display: 'SINGLE_LINE', ChipComponent: VandraChip, withAutoScroll: true}, 6),
  },
]
