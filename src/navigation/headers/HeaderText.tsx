import type { HeaderParams } from '../route';
import { HeaderBack, type HeaderBackProps } from './HeaderBack';
import { smallTitleStyle } from './HeaderCenter';
import { useHeaderParams } from './useTitleScreen';

export type HeaderTextProps = HeaderParams & Pick<HeaderBackProps, 'style' | 'action' | 'children'>;

export function HeaderText({ title, subTitle, style, action, children }: HeaderTextProps) {
  const params = useHeaderParams();
  return (
    <HeaderBack
      title={title ?? params.title}
      subtitle={subTitle ?? params.subTitle}
      titleStyle={smallTitleStyle}
      style={style}
      action={action}
    >
      {children}
    </HeaderBack>
  );
}
