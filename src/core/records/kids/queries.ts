import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getLightKid } from './api';

/** The few details of a kid that any teacher may see; asks for nothing without an id. */
export const useLightKid = (kidId = 0) =>
  useQuery(noCacheQueryKeys.kids.getLightKidById.toKeyWithArgs(kidId), () => getLightKid(kidId), {
    enabled: kidId > 0,
  });
