import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'

/** Stands below the search by name until somebody types. */
export function NameHint() {
  const {t} = useLocale()
  return (
    <Text typography="body/s" color="text/active/secondary" style={{paddingHorizontal: 16}}>
      {t('find_agent_hint')}
    </Text>
  )
}
