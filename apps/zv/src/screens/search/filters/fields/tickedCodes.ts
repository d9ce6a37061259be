import type {FilterChoice} from '@zv/criteria/config/filterReference'

/** The chosen codes of a filter, whether it keeps one or a list, as texts or as numbers. */
export const codesOf = (value: unknown) => (value == null ? [] : [value].flat().map(String))

/** How far around a point to look. It is a kilometre unless somebody says otherwise. */
export const distanceOf = (value: unknown) => Number(value ?? 1).toFixed(1)

export const toggled = (codes: readonly string[], code: string) =>
  codes.includes(code) ? codes.filter(one => one !== code) : [...codes, code]

/** A choice with others below it stands for all of them. */
export const leavesOf = (choices: readonly FilterChoice[]): FilterChoice[] =>
  choices.flatMap(choice => (choice.children?.length ? choice.children : choice))

export type Ticked = boolean | 'indeterminate'

export function tickedOf(choices: readonly FilterChoice[], codes: readonly string[]): Ticked {
  const chosen = leavesOf(choices).filter(({code}) => codes.includes(code)).length
  return chosen > 0 && (chosen === leavesOf(choices).length || 'indeterminate')
}

/** Ticks all of some choices, or none when all of them were ticked. */
export function toggledAll(choices: readonly FilterChoice[], codes: readonly string[]) {
  const all = leavesOf(choices).map(({code}) => code)
  const others = codes.filter(code => !all.includes(code))
  return tickedOf(choices, codes) === true ? others : [...others, ...all]
}
