import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {getFilterExpandableId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {chosenText} from './chosenText'
import {fieldKinds} from './fieldKinds'
import type {FieldProps} from './FieldProps'

interface FilterFieldProps extends FieldProps {
  /** Open from the start. */
  isExpand?: boolean
  onExpand?: () => void
}

/** One row of the filter screen. */
export const FilterField = observer(function FilterField({row, viewModel, isExpand = false, onExpand}: FilterFieldProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const [isOpen, setOpen] = useState(isExpand)
  // What nobody has opened needn't be drawn.
  const [wasOpen, setWasOpen] = useState(isExpand)

  const {type, id, title, childFilters = []} = row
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

  const choice = chosenText(row, viewModel, t)
  const expandableId = getFilterExpandableId(id[0])

  function toggle() {
    setOpen(!isOpen)
    setWasOpen(true)
    if (!isOpen) onExpand?.()
  }

  return (
    <Accordion bold hasDivider expanded={isOpen}>
      <Accordion.Header onPress={toggle} style={{gap: spacing('x3')}} {...injectViewId(expandableId)}>
        <Accordion.Header.Title numberOfLines={1} style={styles.title}>
          {t(title)}
        </Accordion.Header.Title>
        {isOpen ? null : (
          <Text
            typography={choice ? 'label/s' : 'body/xs'}
            color={choice ? 'text/active/primary' : 'text/active/secondary'}
            numberOfLines={1}
            style={styles.choice}
            {...injectViewId(expandableId && `${expandableId}SelectedOptions`)}
          >
            {choice ?? t('filter_any')}
          </Text>
        )}
      </Accordion.Header>
      {wasOpen ? (
        <Accordion.Panel style={{paddingTop: 0}}>
          <Control row={row} viewModel={viewModel} />
          {childFilters.map(child => (
            <ChildField key={child.id[0]} row={child} viewModel={viewModel} />
          ))}
        </Accordion.Panel>
      ) : null}
    </Accordion>
  )
})

/** A filter within another one's row. */
const ChildField = observer(function ChildField({row, viewModel}: FieldProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  if (row.type === 'button' || row.type === 'save-search' || !viewModel.isVisible(row)) return null
  const Control = fieldKinds[row.type]
  return (
    <View style={{gap: spacing('x3'), paddingTop: spacing('x5')}}>
      <Text typography="label/s">{t(row.title)}</Text>
      <Control row={row} viewModel={viewModel} />
    </View>
  )
})

const styles = StyleSheet.create({
  title: {flexShrink: 1},
  // Large texts leave it some room.
  choice: {flex: 1, minWidth: '25%', textAlign: 'right'},
})
