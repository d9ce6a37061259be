/*
 * Lets somebody pick one group of property types and then narrow it to some types of that group.
 * The chips of the groups write the first id of the row. The group decides which types are
 * offered, and those write the second id. Types with children become checkboxes that unfold,
 * several plain ones become chips, and a lone plain one is not drawn.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {ANY_CODE} from '@/core/market-data/codes'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChoiceChips} from './ChoiceChips'
import {ChoiceRows} from './ChoiceRows'
import type {FieldProps} from './FieldProps'
import {codesOf, toggled} from './tickedCodes'

const LIST = 'property-type-container'
const LIST_ITEM = 'property-type-list-item'

/** A group, and some of its types. Without a type it is all of them. */
export const MultiOptionsFilter = observer(function MultiOptionsFilter({row: {id, title}, viewModel, isBelowPill}: FieldProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // Taken by place: the row has to name the filter of the group first and that of the types
  // second.
  const [groupId, typesId] = id
  // Without a stored group the chip of ANY_CODE is on. A press on the group that is on already
  // writes nothing.
  const group = String(viewModel.getDefaultValue(groupId) ?? ANY_CODE)
  const types = viewModel.getValueSet({id: typesId, propertyType: group}).filter(type => !type.isHidden)
  // ANY_CODE is dropped here, so that toggling a type can't leave it standing next to a real one.
  const chosen = codesOf(viewModel.getDefaultValue(typesId)).filter(code => code !== ANY_CODE)
  // A group's only type says no more than the group.
  const hasSeveral = types.filter(({code}) => code !== ANY_CODE).length > 1
  // The UI suite of others knows choices there by their places, and elsewhere by their words.
  const isNumbered = isBelowPill || buildConfig.COUNTRY === 'th'
  // An empty list means the whole group. Pressing the chip of ANY_CODE writes that list, and so
  // does taking back the last chosen type, after which ANY_CODE is passed as the chip that is on.
  const choose = (codes: string[]) => viewModel.updateValue(codes, typesId)

  return (
    <View style={{gap: spacing('x4')}}>
      <ChoiceChips
        isSingle
        id={groupId}
        name={t(title)}
        choices={viewModel.getValueSet({id: groupId})}
        codes={[group]}
        idOf={isNumbered ? undefined : ({description}) => `tab-${description}`}
        onPress={code => code !== group && viewModel.updateValue(code, groupId)}
      />
      {types.some(({children}) => children) ? (
        <View {...injectGroupId(LIST)}>
          <ChoiceRows
            id={typesId}
            idOf={() => LIST_ITEM}
            choices={types.filter(({code}) => code !== ANY_CODE)}
            codes={chosen}
            onChange={choose}
          />
        </View>
      ) : hasSeveral ? (
        <ChoiceChips
          id={typesId}
          idOf={isNumbered ? undefined : () => LIST_ITEM}
          groupId={isNumbered ? undefined : LIST}
          name={t(title)}
          choices={types}
          codes={chosen.length ? chosen : [ANY_CODE]}
          onPress={code => choose(code === ANY_CODE ? [] : toggled(chosen, code))}
        />
      ) : null}
    </View>
  )
})
