import { useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/alerts';
import { useVoicePermission } from '@/components/permissions';
import { useDispatch, voiceSlice } from '@/core/store';
import { AppLang, i18nKeys, useLang } from '@/i18n';
import { crashReports } from '@/platform/crashReports';
import { speech, speechErrors } from '@/platform/speech';
import { createSpeechListeners } from './createSpeechListeners';
import { endListening, listen, stopListening } from './recogniser';

export interface VoiceOptions {
  /** Without a text when the attempt has come to nothing. */
  onOk: (text?: string) => void;
  onPartialResultOk: (text: string) => void;
  /** With a text key when the user is to know. */
  onError: (message?: string) => void;
  /** The device has no service that recognises speech. */
  onAndroidUnavaliable: () => void;
}

const {
  SPEECH_RECOGNITION_ERROR,
  SPEECH_RECOGNITION_UNAVALIABLE,
  PERMISSION_REQUEST_SPEECH_PERMISSION_DECLARATION_IOS: SPEECH_REFUSED,
  PERMISSION_REQUEST_MICRO_PERMISSION_DECLARATION_IOS: MICROPHONE_REFUSED_IOS,
  PERMISSION_REQUEST_MICRO_PERMISSION_DECLARATION_ANDROID: MICROPHONE_REFUSED_ANDROID,
} = i18nKeys;

const note = (error: unknown) => crashReports.log(`speech recognition: ${String(error)}`);

/** The device's recogniser, in the language of the app. */
export function useVoice(options: VoiceOptions) {
  const [available, setAvailable] = useState(true);
  const latest = useRef(options);
  const alert = useAlert();
  const { isIOS, requestPermission, alertAndOpenSetting } = useVoicePermission();
  const dispatch = useDispatch();
  const lang = useLang();

  useEffect(() => {
    latest.current = options;
  });

  useEffect(
    () => () => {
      dispatch(voiceSlice.actions.setRecognizing(false));
      endListening().catch(note);
    },
    [dispatch, lang],
  );

  async function mayListen() {
    if (!available) {
      alert({ message: SPEECH_RECOGNITION_UNAVALIABLE });
      return false;
    }
    if (!(await speech.isAvailable())) {
      if (isIOS) {
        alertAndOpenSetting({ message: SPEECH_REFUSED });
      } else {
        latest.current.onAndroidUnavaliable();
        setAvailable(false);
      }
      return false;
    }
    const isGranted = (await requestPermission()) === 'granted';
    if (!isGranted) {
      alertAndOpenSetting({ message: isIOS ? MICROPHONE_REFUSED_IOS : MICROPHONE_REFUSED_ANDROID });
    }
    return isGranted;
  }

  function explain(message: string, hasText: boolean): string | undefined {
    if (!isIOS) return undefined;
    if (message === speechErrors.notAsked || message === speechErrors.refused) {
      alertAndOpenSetting({ message: SPEECH_REFUSED });
      return undefined;
    }
    if (message === speechErrors.restricted) {
      setAvailable(false);
      alert({ message: SPEECH_RECOGNITION_UNAVALIABLE });
      return undefined;
    }
    return hasText ? SPEECH_RECOGNITION_ERROR : undefined;
  }

  async function startRecognizing() {
    const listeners = createSpeechListeners(isIOS, {
      onOk: (text) => latest.current.onOk(text),
      onPartialResultOk: (text) => latest.current.onPartialResultOk(text),
      onError: (message, hasText) => latest.current.onError(explain(message, hasText)),
    });
    try {
      const language = lang === AppLang.EN ? 'en-US' : 'ja-JP';
      if (!(await listen(mayListen, language, listeners))) latest.current.onOk();
    } catch (error) {
      note(error);
      latest.current.onOk();
    }
  }

  const stopRecognizing = () => stopListening().catch(note);

  return { available, startRecognizing, stopRecognizing };
}
