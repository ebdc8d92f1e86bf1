import { act, render, screen } from '@testing-library/react-native';
import { PageView } from './PageView';

const page = { url: 'https://site.ru' };
const text = { html: '<p>Ответ</p>' };

test.each([
  [page, 'https://site.ru/next', 'click', 'inside'],
  [page, 'tel:123', 'click', 'outside'],
  [page, 'file:///etc', 'other', 'nowhere'],
  [text, 'about:blank', 'other', 'inside'],
  [text, 'https://site.ru/video', 'other', 'inside'],
  [text, 'https://site.ru', 'click', 'outside'],
])('in %j, %s by %s opens %s', (source, url, navigationType, where) => {
  const openOutside = jest.fn();
  render(<PageView source={source} openOutside={openOutside} />);
  expect(screen.root.props.onShouldStartLoadWithRequest({ url, navigationType })).toBe(where === 'inside');
  expect(openOutside.mock.calls).toEqual(where === 'outside' ? [[url]] : []);
});

test('an address that is not on the web is not loaded', () => {
  render(<PageView source={{ url: 'file:///data/tokens' }} openOutside={jest.fn()} />);
  expect(screen.root.props.source).toEqual({ html: '' });
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])('after %s the page is opened anew', (event) => {
  render(<PageView source={text} openOutside={jest.fn()} />);
  const white = screen.root;
  act(() => white.props[event]());
  expect(screen.root).not.toBe(white);
  expect(screen.root.props.source).toEqual(text);
});

test('a page that ends its process at every load is given up', () => {
  render(<PageView source={text} openOutside={jest.fn()} />);
  const end = () => act(() => screen.root.props.onRenderProcessGone());
  for (let load = 0; load < 20; load++) end();
  const last = screen.root;
  end();
  expect(screen.root).toBe(last);
});
