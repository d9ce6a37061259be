import {View} from 'react-native'
import type {PoiCategoryKey} from '@/core/constants/places'
import {Icon} from '@/design-system/icon/Icon'
import {QuestionmarkFaqHelpQuestionaireFill} from '@/design-system/icons/QuestionmarkFaqHelpQuestionaireFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText, type ListingTextKey} from '../../texts/listingText'

const getEmptyText = (category: PoiCategoryKey): ListingTextKey => {
  if (category === 'saved_places') return 'no_saved_places'
  return category === 'healthcare' ? 'empty_hospital_poi' : `empty_${category}_poi`
}

/** Says which places there are none of. */
export function EmptyAmenitiesList({type}: {type: PoiCategoryKey}) {
  const {spacing} = useVandra()
  return (
    <View style={{alignItems: 'center', gap: spacing('x3'), padding: spacing('x6')}}>
      <Icon icon={QuestionmarkFaqHelpQuestionaireFill} />
      <Text typography="label/s" style={{textAlign: 'center'}}>
        {listingText(getEmptyText(type))}
      </Text>
    </View>
  )
}
