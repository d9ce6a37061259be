import type {t as translate} from '@/core/i18n/older/t'
import {ANY_CODE} from '@/core/market-data/codes'
import type {FilterChoice} from '@zv/criteria/config/filterReference'
import type {FilterRow} from '@zv/criteria/config/filterRows'
import type {FilterId} from '@zv/criteria/filterFields'
import {formatRangeValue, getRangeDisplayValue} from '@zv/criteria/filters/rangeTexts'
import type {FilterFieldsModel} from '../FilterFieldsModel'
import {codesOf, distanceOf, leavesOf, tickedOf} from './tickedCodes'

type Translate = typeof translate

/** More than these are counted, unless they are as short as "2, 3, 4". */
const MOST_NAMES = 2
const MOST_LETTERS = 30

/** What a filter is set to, in the words of its choices: all of them, or one and how many more. Nothing while it is off. */
export function chosenText(row: FilterRow, viewModel: FilterFieldsModel, t: Translate): string | undefined {
  const names = namesOf(row, viewModel, t)
  const all = names.join(', ')
  if (names.length <= MOST_NAMES || all.length <= MOST_LETTERS) return all || undefined
  return t('filter_search_selected', {selection: names[0], number: names.length - 1})
}

/** What its row says while it is closed: how many are chosen of those that go together, or the one that is. */
export function rowText(row: FilterRow, viewModel: FilterFieldsModel, t: Translate): string | undefined {
  const {type, id} = row
  const any = t('filter_any')
  const choices = viewModel.getValueSet({id: id[0]})
  const chosen = namesOf(row, viewModel, t).join(', ') || undefined
  switch (type) {
    case 'checkbox':
    case 'multi-chip':
    case 'multi-switch':
    case 'segmented-multi-chip': {
      const codes = codesOf(viewModel.getDefaultValue(id[0]))
      const number = leavesOf(choices).filter(({code}) => codes.includes(code)).length
      return number ? t('filter_selected', {number}) : any
    }
    case 'multi-options':
      return namesOfChoices(viewModel, id[0], ANY_CODE)[0] ?? any
    case 'slider':
      return choices.find(({code}) => code === distanceOf(viewModel.getDefaultValue(id[0])))?.description
    case 'range':
      return chosen ?? getRangeDisplayValue(undefined, undefined, t)
    case 'input':
      return chosen
    default:
      return chosen ?? any
  }
}

/** What its pill says, which is cut where there is no room for more: all of the choices or, of property types, their group. */
export function pillText(row: FilterRow, viewModel: FilterFieldsModel, t: Translate): string | undefined {
  const {type, id, allSelectedTitle} = row
  const codes = codesOf(viewModel.getDefaultValue(id[0]))
  if (allSelectedTitle && tickedOf(viewModel.getValueSet({id: id[0]}), codes) === true) return t(allSelectedTitle)
  const names = type === 'multi-options' ? namesOfChoices(viewModel, id[0], ANY_CODE) : namesOf(row, viewModel, t)
  return names.join(', ') || undefined
}

function namesOf({type, id, title, prefix, suffix, defaultSelectedCode}: FilterRow, viewModel: FilterFieldsModel, t: Translate): string[] {
  const value = viewModel.getDefaultValue(id[0])
  switch (type) {
    case 'switch':
      return value ? [t(title)] : []
    case 'input':
      return value ? [String(value)] : []
    case 'range': {
      const [from, to] = id.map(side =>
        formatRangeValue({
          value: viewModel.getDefaultValue(side) as number,
          attribute: side,
          prefix: prefix && t(prefix),
          suffix: suffix && t(suffix),
        }),
      )
      return from || to ? [getRangeDisplayValue(from, to, t, id[0])] : []
    }
    case 'multi-options': {
      const types = namesOfChoices(viewModel, id[1], ANY_CODE)
      return types.length ? types : namesOfChoices(viewModel, id[0], ANY_CODE)
    }
    default:
      return namesOfChoices(viewModel, id[0], defaultSelectedCode)
  }
}

function namesOfChoices(viewModel: FilterFieldsModel, filter: FilterId, nothing: string) {
  const codes = codesOf(viewModel.getDefaultValue(filter)).filter(code => code !== nothing)
  return codes.length ? chosenOf(viewModel.getValueSet({id: filter}), codes) : []
}

/** A choice whose whole group is ticked goes by the name of the group. */
function chosenOf(choices: readonly FilterChoice[], codes: readonly string[]): string[] {
  return choices.flatMap(choice =>
    tickedOf([choice], codes) === true
      ? (choice.shortDescription ?? choice.description)
      : choice.children
        ? chosenOf(choice.children, codes)
        : [],
  )
}
