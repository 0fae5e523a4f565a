import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { PdfProps } from 'react-native-pdf';
import { PdfView } from '.';

/** As Android's does: a viewer opened on a single page knows no other, whatever it is told later. */
let mockShown: { page?: number; uri?: string; load: () => void };
jest.mock('react-native-pdf', () => {
  const { useState } = jest.requireActual('react');
  return function Pdf({ singlePage, page, source, onLoadComplete }: PdfProps) {
    const [opened] = useState(page);
    const load = () => onLoadComplete?.(singlePage ? 1 : 3, '', { width: 100, height: 150 });
    mockShown = { page: opened, uri: (source as { uri: string }).uri, load };
    return null;
  };
});

test('the pages of a file are counted, and each is shown when it is turned to', () => {
  const onLoad = jest.fn();
  const { rerender } = render(<PdfView path="/cache/50 %.pdf" page={0} onLoad={onLoad} />);
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { width: 400 } } });
  expect(decodeURIComponent(mockShown.uri ?? '')).toBe('file:///cache/50 %.pdf');
  act(() => mockShown.load());
  act(() => mockShown.load());
  rerender(<PdfView path="/cache/50 %.pdf" page={1} onLoad={onLoad} />);
  expect(mockShown.page).toBe(2);
  act(() => mockShown.load());
  expect(onLoad.mock.calls).toEqual([[3]]);
});
