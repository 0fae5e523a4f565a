import { getOrgInfo, getProfileInfo } from './documents';
import { GraphqlExecutor } from './executor';

/** The signed-in user's organisation, as the whole answer. */
export const getOrgData = () => GraphqlExecutor.execute(getOrgInfo);

/** The signed-in user's profile, as the whole answer. */
export const getProfileData = () => GraphqlExecutor.execute(getProfileInfo);
