export { HelpLinkAltertBody } from './HelpLinkAltertBody';
export { useVoice, type VoiceOptions } from './useVoice';
export { Voice, type VoiceHandle, type VoiceProps } from './Voice';
