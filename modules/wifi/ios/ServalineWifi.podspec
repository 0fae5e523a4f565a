Pod::Spec.new do |s|
  s.name = 'ServalineWifi'
  s.version = '1.0.0'
  s.summary = 'The Wi-Fi network that the phone is on'
  s.license = 'Proprietary'
  s.author = 'Servaline'
  s.homepage = 'https://example.com'
  s.source = { git: '' }
  s.platform = :ios, '16.4'
  s.swift_version = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
