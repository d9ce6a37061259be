import type {Environment} from '@/core/config/Environment'
import {buildConfig} from '@/platform/build-config'
import {addressOf} from '@/platform/build-config/addressOf'
import type {services} from '@/platform/build-config/services'
import {serviceOrigin} from '@/platform/service-origin'

export type Service = keyof typeof services

/** Base address without a slash at its end. A service that the build doesn't name answers at the fallback. */
export function serviceAddress(service: Service, environment: Environment, market?: string, fallback = serviceOrigin): string {
  return (addressOf(buildConfig, service, environment, market) ?? fallback).replace(/\/+$/, '')
}
