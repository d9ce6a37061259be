import {Icon} from '@/design-system/icon/Icon'
import {ArrowRightOutline} from '@/design-system/icons/ArrowRightOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'

/** Stands behind the first few homes of many. */
export const SeeAllCard = ({text, onPress}: {text: string; onPress: () => void}) => (
  <Surface.Pressable
    role="button"
    backgroundColor="fill/static/secondary"
    borderRadius="medium"
    style={{width: 144, flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8}}
    onPress={onPress}
  >
    <Icon icon={ArrowRightOutline} color="icon/static/primary" width={24} height={24} />
    <Text typography="label/s" color="text/static/primary">
      {text}
    </Text>
  </Surface.Pressable>
)
