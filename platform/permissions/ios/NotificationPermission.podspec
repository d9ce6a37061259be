Pod::Spec.new do |s|
  s.name = 'NotificationPermission'
  s.version = '1.0.0'
  s.summary = 'Asks whether the app may show notifications'
  s.homepage = 'https://www.kelmora.example'
  s.author = 'Kelmora'
  s.license = 'UNLICENSED'
  s.source = {git: ''}
  s.platforms = {ios: '16.4'}
  s.swift_version = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '*.swift'
end
