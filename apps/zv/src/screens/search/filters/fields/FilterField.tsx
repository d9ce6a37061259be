/*
 * Draws a row of the filter configuration by its type. Buttons give nothing, a switch or search
 * bar stands open above a divider, and the others fold behind a title and a summary of their
 * value. The control comes from fieldKinds and gets the row and the view model, so it reads and
 * writes the search by itself, and the code here only decides on the frame around it. Filters
 * nested in a row follow below its control, one level deep.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {getFilterExpandableId} from '@/core/automation/filterIds'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {NewBadge} from '@zv/kit/display/badges/NewBadge'
import {ExpandableView} from '@zv/kit/display/expandable-view/ExpandableView'
import {rowText} from './chosenText'
import {fieldKinds} from './fieldKinds'
import type {FieldProps} from './FieldProps'

interface FilterFieldProps extends FieldProps {
  /** Open from the start. */
  isExpand?: boolean
  onExpand?: () => void
}

/** One row of the filter screen. */
export const FilterField = observer(function FilterField({row, viewModel, isExpand = false, onExpand}: FilterFieldProps) {
  // Hooks stay above the early returns, since React needs them in the same order at each render.
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {type, id, title, viewAttributes, childFilters = []} = row
  // Has to come before the lookup: fieldKinds has no entry for these two types, and the check
  // narrows the type so that the index compiles.
  if (type === 'button' || type === 'save-search') return null
  const Control = fieldKinds[type]
  if (type === 'switch' || type === 'search-bar') {
    return (
      <>
        <View style={{paddingHorizontal: spacing('x4'), paddingVertical: type === 'switch' ? 0 : spacing('x3')}}>
          <Control row={row} viewModel={viewModel} />
        </View>
        <Divider />
      </>
    )
  }

  // Such switches are offered to some searches only.
  if (type === 'multi-switch' && viewModel.getValueSet({id: id[0]}).length === 0) return null
  // Where there is no id, the value gets none either, rather than one that begins with the word
  // undefined.
  const expandableId = getFilterExpandableId(id[0])
  return (
    <ExpandableView
      title={t(title)}
      value={rowText(row, viewModel, t)}
      isWrong={!viewModel.isInOrder(row)}
      badge={viewAttributes.isShowNewLabel ? <NewBadge /> : null}
      defaultExpand={isExpand}
      expandCallback={onExpand}
      id={expandableId}
      componentId={{value: expandableId && `${expandableId}SelectedOptions`}}
    >
      <Control row={row} viewModel={viewModel} />
      {childFilters.map(child => (
        <ChildField key={child.id[0]} row={child} viewModel={viewModel} />
      ))}
    </ExpandableView>
  )
})

/** A filter within another one's row. */
const ChildField = observer(function ChildField({row, viewModel}: FieldProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // Only nested filters are asked here whether they are visible. A row at the top is drawn without
  // that question.
  if (row.type === 'button' || row.type === 'save-search' || !viewModel.isVisible(row)) return null
  const Control = fieldKinds[row.type]
  return (
    <View style={{gap: spacing('x3'), paddingTop: spacing('x5')}}>
      <Text typography="label/s">{t(row.title)}</Text>
      <Control row={row} viewModel={viewModel} />
    </View>
  )
})
