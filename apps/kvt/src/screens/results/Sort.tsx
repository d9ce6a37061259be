import {useState} from 'react'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Icon} from '@/design-system/icon/Icon'
import {FilterTimelineSortOutline} from '@/design-system/icons/FilterTimelineSortOutline'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import type {SortOrder} from '@kvt/search/Search'

const t = textsFrom({
  sort: 'Sort',
  default_sort: 'Recommended',
  most_recent_sort: 'Newest first',
  lowest_price_sort: 'Lowest price',
  highest_price_sort: 'Highest price',
  max_built_up_size_sort: 'Largest first',
  min_built_up_size_sort: 'Smallest first',
})

const options = [
  ['default', t('default_sort')],
  ['mostRecent', t('most_recent_sort')],
  ['lowestPrice', t('lowest_price_sort')],
  ['highestPrice', t('highest_price_sort')],
  ['largestBuiltupSize', t('max_built_up_size_sort')],
  ['smallestBuiltupSize', t('min_built_up_size_sort')],
] as const

interface SortProps {
  sortOrder: SortOrder | null
  onChange: (sortOrder: SortOrder) => void
}

/** In which order the homes come. */
export function Sort({sortOrder, onChange}: SortProps) {
  const [isOpen, setOpen] = useState<boolean>()
  const current = sortOrder ?? 'default'
  const title = options.find(([order]) => order === current)?.[1]
  return (
    <>
      <Surface.Pressable
        role="button"
        aria-label={`${t('sort')}: ${title}`}
        aria-haspopup="dialog"
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="small"
        style={{flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8}}
        onPress={() => setOpen(true)}
      >
        <Icon icon={FilterTimelineSortOutline} width={20} height={20} />
        <Text typography="label/s">{title}</Text>
      </Surface.Pressable>
      {isOpen !== undefined && (
        <CardSheet isVisible={isOpen} title={t('sort')} onClosePress={() => setOpen(false)}>
          <RadioGroup
            value={current}
            onValueChange={(order: SortOrder) => {
              setOpen(false)
              onChange(order)
            }}
          >
            {options.map(([order, name]) => (
              <RadioGroup.Radio key={order} value={order}>
                <RadioGroup.Radio.Label>{name}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            ))}
          </RadioGroup>
        </CardSheet>
      )}
    </>
  )
}
