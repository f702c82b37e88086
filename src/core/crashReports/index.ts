export {
  initServerNameForFirebaseAnalytics,
  initServerNameForFirebaseCrashlytics,
  initUserIdForFirebaseCrashlytics,
} from './init';
export { useInstitutionLogForCrashlytics } from './useInstitutionLogForCrashlytics';
export { useNavStackLogForCrashlytics } from './useNavStackLogForCrashlytics';
