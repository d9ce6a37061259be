import {countName} from '@/core/listing/wording'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {TextProps} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {useTheme} from '@zv/kit/styles/theme'
import type {RoomCounts} from '../listing/roomCounts'
import {factStyles} from './factStyles'
import {IconText} from './IconText'
import type {FactTestIds} from './testIds'

interface PropertyDetailsProps extends RoomCounts, Pick<TextProps, 'type' | 'color'> {
  listingTestIds?: FactTestIds
}

/** How many rooms a home has. */
export function PropertyDetails({beds, baths, listingTestIds, ...text}: PropertyDetailsProps) {
  const {t} = useLocale()
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  return (
    <View style={styles.facts}>
      {beds ? (
        <IconText {...text} icon={BedOutline} text={beds} name={countName('bedrooms', beds, t)} id={listingTestIds?.listingBedroomCount} />
      ) : null}
      {baths ? (
        <IconText
          {...text}
          icon={BathOutline}
          text={baths}
          name={countName('bathrooms', baths, t)}
          id={listingTestIds?.listingBathroomCount}
        />
      ) : null}
    </View>
  )
}
