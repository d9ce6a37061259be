import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '@/design-system/icons/ChevronTopSmallOutline'
import {LiveView} from '@/design-system/internal/Live'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {SearchField} from '@/design-system/text-field/SearchField'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {filterOptions, type Option, type PropertyTypeOption} from '../filterOptions'

const t = textsFrom({type: 'Property type', search_type: 'Find a type', none: 'No type is called that.'})

interface PropertyTypesProps {
  chosen: string | null
  onChoose: (id: string) => void
}

/** As types are called here, where people also say "serviced" and "apartments". */
const wordsOf = (keyword: string) => {
  const words = keyword.toLowerCase().match(/\S+/g) ?? []
  return words.map(word => word.replace(/(?<=\w{3})[ds]$/, ''))
}

/** Every kind of property. A group opens to show its own; typed words find them in all groups. */
export function PropertyTypes({chosen, onChoose}: PropertyTypesProps) {
  const holdsChoice = ({subBuildingType}: PropertyTypeOption) => subBuildingType?.some(({id}) => id === chosen)
  const [open, setOpen] = useState(() => filterOptions.propertyType.find(holdsChoice)?.id)
  const row = (option: Option, look?: 'heading' | 'inner') => (
    <Row key={option.id} title={option.title} look={look} isChosen={option.id === chosen} onPress={() => onChoose(option.id)} />
  )
  const [keyword, setKeyword] = useState('')
  const words = wordsOf(keyword)
  const isMeant = ({title}: Option) => words.every(word => title.toLowerCase().includes(word))

  const options = filterOptions.propertyType.map(option => {
    const {id, title, highlight, subBuildingType} = option
    // Some groups have a type of their own name.
    const types = subBuildingType?.filter(type => type.id !== id && type.title !== title) ?? []
    if (words.length) return [option, ...types].filter(isMeant).map(each => row(each))
    if (!subBuildingType) return row(option, highlight ? 'heading' : undefined)
    const isOpen = id === open
    return (
      <View key={id}>
        <Row title={title} isOpen={isOpen} onPress={() => setOpen(isOpen ? undefined : id)} />
        {isOpen && subBuildingType.map(type => row(type, 'inner'))}
      </View>
    )
  })
  return (
    <>
      <SearchField currentLength={keyword.length}>
        <SearchField.InputLayout>
          <SearchField.InputLayout.Input
            value={keyword}
            aria-label={t('search_type')}
            placeholder={t('search_type')}
            autoCorrect={false}
            onChangeText={setKeyword}
          />
          <SearchField.InputLayout.ClearButton onPress={() => setKeyword('')} />
        </SearchField.InputLayout>
      </SearchField>
      <View role="radiogroup" aria-label={t('type')} style={styles.list}>
        {options}
        <LiveView role="status">{words.length > 0 && !options.flat().length && <Text typography="body/s">{t('none')}</Text>}</LiveView>
      </View>
    </>
  )
}

interface RowProps {
  title: string
  look?: 'heading' | 'inner'
  isChosen?: boolean
  /** Of a group. */
  isOpen?: boolean
  onPress: () => void
}

function Row({title, look, isChosen = false, isOpen, onPress}: RowProps) {
  return (
    <Surface.Pressable
      {...(isOpen === undefined ? {role: 'radio', 'aria-checked': isChosen} : {role: 'button', 'aria-expanded': isOpen})}
      foregroundColor={DefaultSurfaceForeground}
      style={[styles.row, look === 'inner' && styles.inner]}
      onPress={onPress}
    >
      <Text typography={look === 'heading' ? 'label/m' : 'body/s'} color={isChosen ? 'text/focus/primary' : undefined} style={styles.title}>
        {title}
      </Text>
      {isOpen !== undefined && <Icon icon={isOpen ? ChevronTopSmallOutline : ChevronDownSmallOutline} />}
      {isChosen && <Icon icon={CheckSmallCheckmarkOutline} color="icon/focus/primary" />}
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  // The sheet stays as high while the list gets shorter.
  list: {minHeight: 536, paddingTop: 8},
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center'},
  inner: {paddingLeft: 16},
  title: {flex: 1},
})
