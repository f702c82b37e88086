import { TeacherPunchMethod } from '@/common/constant';
import { PunchPanel } from './PunchPanel';

/** Shows only while nobody knows how the institution punches, and then has no buttons yet. */
export const RemotePunch = () => <PunchPanel punchType={TeacherPunchMethod.Remote} />;
