import type { ReactNode } from 'react';
import { PageFrame } from '@/components/page/PageFrame';

/** The frame of every screen of the chat. What the shopper wrote masks itself in recordings. */
export function ChatContainer({ foot, children }: { foot?: ReactNode; children: ReactNode }) {
  return (
    <PageFrame hasTopEdge fsClass="fs-unmask" foot={foot}>
      {children}
    </PageFrame>
  );
}
