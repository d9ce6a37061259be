import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '@/design-system/icons/ChevronTopSmallOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {filterOptions, type Option, type PropertyTypeOption} from '../filterOptions'

interface PropertyTypesProps {
  chosen: string | null
  onChoose: (id: string) => void
}

/** Every kind of property. A group opens to show its own. */
export function PropertyTypes({chosen, onChoose}: PropertyTypesProps) {
  const holdsChoice = ({subBuildingType}: PropertyTypeOption) => subBuildingType?.some(({id}) => id === chosen)
  const [open, setOpen] = useState(() => filterOptions.propertyType.find(holdsChoice)?.id)
  const row = (option: Option, look?: 'heading' | 'inner') => (
    <Row key={option.id} title={option.title} look={look} isChosen={option.id === chosen} onPress={() => onChoose(option.id)} />
  )
  return filterOptions.propertyType.map(option => {
    const {id, title, highlight, subBuildingType} = option
    if (!subBuildingType) return row(option, highlight ? 'heading' : undefined)
    const isOpen = id === open
    return (
      <View key={id}>
        <Row title={title} isOpen={isOpen} onPress={() => setOpen(isOpen ? undefined : id)} />
        {isOpen && subBuildingType.map(type => row(type, 'inner'))}
      </View>
    )
  })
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
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center'},
  inner: {paddingLeft: 16},
  title: {flex: 1},
})
