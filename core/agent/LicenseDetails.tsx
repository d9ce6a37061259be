import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {extractLicensePrefixAndNumber} from './extractLicensePrefixAndNumber'
import type {Say} from './texts/agentFactTexts'

/** The licence that a Malaysian agent was verified by. */
export function LicenseDetails({t, agentLicense}: {t: Say; agentLicense: string}) {
  const {spacing} = useVandra()
  const {prefix, number} = extractLicensePrefixAndNumber(agentLicense)
  const license = t('agent_license_formatted', {prefix, number})
  const lines = [t('agent_license_title_1', {license}), ...(prefix === 'REN' ? [t('agent_license_title_2')] : [])]
  return (
    <View style={{gap: spacing('x1')}}>
      {lines.map(line => (
        <View key={line} style={[styles.line, {gap: spacing('x2')}]}>
          <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} color="icon/active/secondary" width={16} height={16} />
          <Text typography="caption/xs" color="text/neutral/primary" {...sharedId('agentLicenseFormatted')}>
            {line}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({line: {flexDirection: 'row', alignItems: 'center'}})
