import {atom} from 'jotai'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {serviceAddress} from '@/core/network/serviceAddress'
import {buildConfig} from '@/platform/build-config'
import {agentIdParamAtom} from './params'
import {buildProfileAtom} from './profileResults'

/** The market's web site. In Thailand agents are introduced in English. */
export const regionBaseUrlAtom = atom(get => {
  const buildProfile = get(buildProfileAtom)
  const site = serviceAddress('site', apiEnvironment(), marketOf(buildProfile), buildConfig.WEB_URL)
  return buildProfile === BuildProfile.Thailand ? `${site}/en` : site
})

/** The agent's page for everybody. */
export const profileLinkAtom = atom(get => `${get(regionBaseUrlAtom)}/agent/${get(agentIdParamAtom)}`)
