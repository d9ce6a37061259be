import {View} from 'react-native'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {VandraBottomModalWrapper} from '../ui/VandraBottomModalWrapper'

/** Says that nothing more can be hidden, and leads to where room is made. */
export function HideLimit({isVisible, onClosePress}: {isVisible: boolean; onClosePress: () => void}) {
  const {spacing} = useVandra()
  const openHidden = usePush(SHARED_ROUTES.HIDDEN_PROPERTIES)
  return (
    <VandraBottomModalWrapper
      id="hide-limit"
      title={listingText('cant_hide_this_listing')}
      isVisible={isVisible}
      onClosePress={onClosePress}
    >
      <View style={{gap: spacing('x4')}}>
        <Text typography="body/m">{listingText('hidden_listings_limit_description')}</Text>
        {openHidden ? (
          <Button
            onPress={() => {
              onClosePress()
              openHidden({})
            }}
          >
            <Button.Text>{listingText('hid_view_desc')}</Button.Text>
          </Button>
        ) : null}
      </View>
    </VandraBottomModalWrapper>
  )
}
