/*
 * Shows the chosen region on a chip that opens a sheet of radio buttons. Only whether the sheet is
 * open is kept here; the chosen code belongs to the parent, which must pass the new one back for
 * chip and radio to change.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {districts, getSelectedRegionFromCode} from '@/core/agent/districts'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Chip} from '@/design-system/chip/Chip'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {agentText} from '../../texts/agentText'

interface RegionFilterProps {
  /** Empty for all of them. */
  regionCode: string
  onRegionChange: (regionCode: string) => void
  /** Names the districts alone, where there is little room. */
  isBrief?: boolean
}

/** The part of Singapore to look in, chosen from a sheet. */
export function RegionFilter({regionCode, onRegionChange, isBrief = false}: RegionFilterProps) {
  const [isOpen, setOpen] = useState(false)
  // Without a region for the code, the chip falls back to the wording for all regions.
  const region = getSelectedRegionFromCode(regionCode)
  // The added choice has the empty code, the same value that stands for no limit, so its radio is
  // marked when nothing narrower is chosen.
  const choices = [{code: '', name: agentText('all_regions')}, ...districts]
  return (
    <>
      <Chip aria-pressed={undefined} aria-haspopup="dialog" onPress={() => setOpen(true)}>
        <Chip.Text>{region ? (isBrief ? region.id : region.name) : agentText('all_regions')}</Chip.Text>
        <Icon icon={ChevronDownSmallOutline} width={20} height={20} />
      </Chip>
      <CardSheet isVisible={isOpen} title={agentText('regions')} onClosePress={() => setOpen(false)}>
        <View role="radiogroup" aria-label={agentText('regions')} style={{marginHorizontal: -16}}>
          <RadioGroup
            value={regionCode}
            onValueChange={(code: string) => {
              // A single tap settles the choice: the sheet closes and the parent hears of the
              // code, with no button to confirm.
              setOpen(false)
              onRegionChange(code)
            }}
          >
            {choices.map(({code, name}) => (
              <RadioGroup.Radio key={code} value={code}>
                <RadioGroup.Radio.Label>{name}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            ))}
          </RadioGroup>
        </View>
      </CardSheet>
    </>
  )
}
