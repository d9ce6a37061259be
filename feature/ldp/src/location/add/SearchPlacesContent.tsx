import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {QuestionmarkFaqHelpQuestionaireFill} from '@/design-system/icons/QuestionmarkFaqHelpQuestionaireFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {succeededOr} from '@/core/network/Result'
import {listingText} from '../../texts/listingText'
import type {PlaceChoice} from '../data/PlaceChoice'
import {surfaceBackground} from '../list/surfaceBackground'
import {markWords} from './markWords'
import {placesResultAtom, searchTextAtom} from './searchLocationAtoms'

/** So few letters find nothing, and nobody has to be told. */
const SHORT = 2

export function SearchPlacesContent({onChoose}: {onChoose: (place: PlaceChoice) => void}) {
  const places = succeededOr(useAtomValue(placesResultAtom), [])
  const typed = useAtomValue(searchTextAtom)
  if (places.length === 0) return typed.length > SHORT ? <SearchLocationEmptyList /> : null
  return places.map(place => (
    <SearchLocationListItem key={place.placeId} keyword={typed} prediction={place} onPress={() => onChoose(place)} />
  ))
}

function SearchLocationListItem({keyword, prediction, onPress}: {keyword: string; prediction: PlaceChoice; onPress: () => void}) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      testID="suggestion"
      backgroundColor={surfaceBackground}
      style={{paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}}
      onPress={onPress}
    >
      <Text typography="label/m" numberOfLines={1}>
        {markWords(prediction.shortName || prediction.name, keyword).map((piece, index) =>
          index % 2 ? (
            <Text key={index} typography="label/m" color="text/error/primary">
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      </Text>
      <Text typography="body/s" color="text/active/secondary" numberOfLines={1}>
        {prediction.address}
      </Text>
    </Surface.Pressable>
  )
}

function SearchLocationEmptyList() {
  const {spacing} = useVandra()
  return (
    <View testID="emptyText" style={{alignItems: 'center', gap: spacing('x3'), padding: spacing('x10')}}>
      <Icon icon={QuestionmarkFaqHelpQuestionaireFill} />
      <Text typography="label/s">{listingText('no_address_found')}</Text>
    </View>
  )
}
