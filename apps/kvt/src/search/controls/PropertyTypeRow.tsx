import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import {propertyTypeTitle} from '../filterOptions'
import {type FiltersModel, withChoice} from '../FiltersModel'
import {PropertyTypeSheet} from './PropertyTypeSheet'

const t = textsFrom({type: 'Property type'})

/** The kind of property, among the other filters. */
export function PropertyTypeRow({filters, onChange}: {filters: FiltersModel; onChange: (filters: FiltersModel) => void}) {
  const [isOpen, setOpen] = useState<boolean>()
  return (
    <View style={styles.group}>
      <Text typography="label/m">{t('type')}</Text>
      <Surface.Pressable
        role="button"
        aria-haspopup="dialog"
        foregroundColor={DefaultSurfaceForeground}
        borderRadius={useVandra().formsBorderRadius()}
        borderWidth={1}
        style={styles.row}
        onPress={() => setOpen(true)}
      >
        <Text typography="body/s" style={styles.title}>
          {propertyTypeTitle(filters.propertyTypes)}
        </Text>
        <Icon icon={ChevronDownSmallOutline} />
      </Surface.Pressable>
      {isOpen !== undefined && (
        <PropertyTypeSheet
          isVisible={isOpen}
          chosen={filters.propertyTypes}
          onChoose={propertyTypes => onChange(withChoice(filters, {propertyTypes}))}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  group: {gap: 12},
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  title: {flex: 1},
})
