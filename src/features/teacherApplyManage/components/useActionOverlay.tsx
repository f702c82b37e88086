import { useState } from 'react';
import { covertToApplyDetailCoreData } from '../covertToApplyDetailCoreData';
import type { TeacherAdmitItem } from '../types';
import { ActionOverlay, type ActionOverlayProps } from './ActionOverlay';

type Request = Pick<ActionOverlayProps, 'action' | 'isBatchApprove'> & {
  items: TeacherAdmitItem[];
};

/** The dialog in which applications are decided, and what opens it. */
export function useActionOverlay() {
  const [request, setRequest] = useState<Request & { count: number }>();
  const [visible, setVisible] = useState(false);

  function open(next: Request) {
    setRequest({ ...next, count: (request?.count ?? 0) + 1 });
    setVisible(true);
  }
  const overlay = request && (
    <ActionOverlay
      // A new one each time, without the former comment.
      key={request.count}
      action={request.action}
      bizLogItemInfos={request.items.map(covertToApplyDetailCoreData)}
      isBatchApprove={request.isBatchApprove}
      setVisible={setVisible}
      teacherAdmitIds={request.items.map(({ teacherAdmitId }) => teacherAdmitId)}
      visible={visible}
    />
  );
  return { open, overlay };
}
