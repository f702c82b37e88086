import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export const WidthUnit = { px: 'px', percentage: 'percentage' } as const;
export type WidthUnit = (typeof WidthUnit)[keyof typeof WidthUnit];

type AlignV = 'top' | 'center' | 'bottom';
type AlignH = 'left' | 'center' | 'right' | 'stretch';

interface CellRequest {
  style: StyleProp<TextStyle>;
}

interface BodyCellRequest<Row> extends CellRequest {
  data: Row;
  rowIndex: number;
}

export interface TableColumnConfig<Row> {
  /** A text key, a text, a number or a view, or a function that makes one. */
  title?: ReactNode | ((request: CellRequest) => ReactNode);
  value?: ReactNode | ((request: BodyCellRequest<Row>) => ReactNode);
  width?: number;
  widthUnit?: WidthUnit;
  /** Off: the column grows with the others to fill the table. */
  fixedWidth?: boolean;
  /** Makes the column sortable and names it in `TableSort`. */
  sortProperty?: string;
  headerCellAlignV?: AlignV;
  headerCellAlignH?: AlignH;
  bodyCellAlignV?: AlignV;
  bodyCellAlignH?: AlignH;
}

export interface TableSort {
  property: string;
  value: 'asc' | 'desc';
}

/** A column with the places of its cells, worked out once for all rows. */
export interface TableColumn<Row> {
  config: TableColumnConfig<Row>;
  width: number;
  headerCellStyle: ViewStyle;
  bodyCellStyle: ViewStyle;
}

const DEFAULT_WIDTH = 50;

const vertical = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;
const horizontal = {
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
  stretch: 'stretch',
} as const;

/** Percentages count from the table's measured width, so they are 0 until there is one. */
export function layOutColumns<Row>(
  configs: readonly TableColumnConfig<Row>[],
  tableWidth: number,
): TableColumn<Row>[] {
  return configs.map((config) => {
    const given = config.width || DEFAULT_WIDTH;
    const width =
      config.widthUnit === WidthUnit.percentage ? Math.floor((tableWidth * given) / 100) : given;
    const cell: ViewStyle = {
      width,
      flexGrow: config.fixedWidth ? 0 : 1,
      flexShrink: 0,
      overflow: 'hidden',
    };
    return {
      config,
      width,
      headerCellStyle: {
        ...cell,
        justifyContent: vertical[config.headerCellAlignV ?? 'center'],
        alignItems: horizontal[config.headerCellAlignH ?? 'left'],
      },
      bodyCellStyle: {
        ...cell,
        justifyContent: vertical[config.bodyCellAlignV ?? 'center'],
        alignItems: horizontal[config.bodyCellAlignH ?? 'left'],
      },
    };
  });
}
