import {View} from 'react-native'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {VandraBottomModalWrapper} from '../ui/VandraBottomModalWrapper'

interface HiddenListingsSheetProps {
  id: string
  title: string
  text: string
  isVisible: boolean
  onClosePress: () => void
}

/** Says why a listing wasn't hidden, and leads to those that are. */
export function HiddenListingsSheet({text, ...sheet}: HiddenListingsSheetProps) {
  const {spacing} = useVandra()
  const openHidden = usePush(SHARED_ROUTES.HIDDEN_PROPERTIES)
  return (
    <VandraBottomModalWrapper {...sheet}>
      <View style={{gap: spacing('x4')}}>
        <Text typography="body/m">{text}</Text>
        {openHidden ? (
          <Button
            onPress={() => {
              sheet.onClosePress()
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
