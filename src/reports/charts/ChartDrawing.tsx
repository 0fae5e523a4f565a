import { memo, useId, useMemo } from 'react';
import Svg, { ClipPath, Defs, G, Line, Path, Rect, Text as Label } from 'react-native-svg';
import { FontFamily } from '@/constants/fonts';
import { useTheme } from '@/theme';
import { timeTicks, valueRange, valueTicks } from './axes';
import type { ChartSettings } from './chartSettings';
import type { ChartWindow } from './chartWindow';
import { linePath } from './lines';
import { getMetricColor } from './metrics';
import type { MetricSeries } from './types';

const LABEL_SIZE = 12;

/** Where within a drawing the lines are; the labels stand around it. */
export interface Plot {
  left: number;
  top: number;
  width: number;
  height: number;
}

export const plotOf = (width: number, height: number, { axisTitle }: ChartSettings): Plot => {
  const left = axisTitle ? 54 : 48;
  const top = 8;
  return { left, top, width: Math.max(0, width - left - 16), height: height - top - 24 };
};

interface ChartDrawingProps {
  width: number;
  height: number;
  readings: MetricSeries[];
  settings: ChartSettings;
  window: ChartWindow;
  isFitted: boolean;
}

/** The axes and the lines. It is drawn once for what it shows, and not again while a finger moves over it. */
export const ChartDrawing = memo(function ChartDrawing({
  width,
  height,
  readings,
  settings,
  window,
  isFitted,
}: ChartDrawingProps) {
  const { colors } = useTheme().theme;
  const clip = useId();
  const plot = plotOf(width, height, settings);
  const range = useMemo(() => valueRange(readings, settings, isFitted), [readings, settings, isFitted]);
  const start = window.start.getTime();
  const length = window.end.getTime() - start;
  const toX = (time: number) => plot.left + ((time - start) / length) * plot.width;
  const toY = (value: number) => plot.top + ((range[1] - value) / (range[1] - range[0])) * plot.height;
  const label = { fontFamily: FontFamily.Roman, fontSize: LABEL_SIZE, fill: colors.text.secondary };
  const bottom = plot.top + plot.height;

  return (
    <Svg width={width} height={height}>
      <Defs>
        <ClipPath id={clip}>
          <Rect x={plot.left} y={plot.top - 2} width={plot.width} height={plot.height + 4} />
        </ClipPath>
      </Defs>
      {valueTicks(range, settings, isFitted).map(({ at, label: text }) => (
        <G key={at}>
          <Line
            x1={plot.left}
            x2={plot.left + plot.width}
            y1={toY(at)}
            y2={toY(at)}
            stroke={colors.icon.info}
            strokeWidth={0.3}
          />
          {text !== '' && (
            <Label {...label} x={plot.left - 6} y={toY(at) + LABEL_SIZE / 3} textAnchor="end">
              {text}
            </Label>
          )}
        </G>
      ))}
      {timeTicks(window, plot.width).map(({ at, label: text }) => (
        <Label key={at} {...label} x={toX(at)} y={bottom + 6 + LABEL_SIZE} textAnchor="middle">
          {text}
        </Label>
      ))}
      {settings.axisTitle && (
        <Label
          {...label}
          x={LABEL_SIZE}
          y={plot.top + plot.height / 2}
          textAnchor="middle"
          transform={`rotate(-90 ${LABEL_SIZE} ${plot.top + plot.height / 2})`}
        >
          {settings.axisTitle}
        </Label>
      )}
      <G clipPath={`url(#${clip})`}>
        {readings.map(({ metric_name, metric_values }) => (
          <Path
            key={metric_name}
            d={linePath(metric_values, { toX, toY }, settings.isStepped)}
            stroke={getMetricColor(metric_name)}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        ))}
      </G>
    </Svg>
  );
});
