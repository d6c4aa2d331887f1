import { sampleBrands, writePartNumber } from './sampleCars';

/** A part that every brand has: `group` leads its number, `kinds` tell its numbers apart when there are several. */
export type SamplePart = { name: string; group: string; priceOf4s: number; kinds?: string[] };

const part = (name: string, group: string, priceOf4s: number, kinds?: string[]): SamplePart => ({
  name,
  group,
  priceOf4s,
  ...(kinds && { kinds }),
});

export const sampleParts: SamplePart[] = [
  part('前刹车片', '04465', 486, ['带磨损报警线', '不带磨损报警线', '配17寸制动盘']),
  part('后刹车片', '04466', 398),
  part('前刹车盘', '43512', 620),
  part('后刹车盘', '42431', 560),
  part('机油滤清器', '90915', 48),
  part('空气滤清器', '17801', 96),
  part('空调滤清器', '87139', 118.5),
  part('燃油滤清器', '23300', 265),
  part('火花塞', '90919', 78),
  part('点火线圈', '90080', 356),
  part('左前大灯总成', '81170', 2680, ['卤素', '氙气']),
  part('右前大灯总成', '81130', 2680, ['卤素', '氙气']),
  part('左后尾灯总成', '81561', 980),
  part('右后尾灯总成', '81551', 980),
  part('左前雾灯', '81220', 320),
  part('前保险杠', '52119', 1280),
  part('后保险杠', '52159', 1190),
  part('左前叶子板', '53812', 760),
  part('右前叶子板', '53811', 760),
  part('发动机盖', '53301', 2150),
  part('前中网', '53111', 680),
  part('左前车门', '67002', 3980),
  part('右前车门', '67001', 3980),
  part('左倒车镜总成', '87940', 1160),
  part('右倒车镜总成', '87910', 1160),
  part('前挡风玻璃', '56101', 1850),
  part('尾门玻璃', '64810', 1260),
  part('水箱', '16400', 1080),
  part('冷凝器', '88460', 1120),
  part('电子扇总成', '16711', 930),
  part('水泵', '16100', 640),
  part('节温器', '90916', 185),
  part('左前减震器', '48520', 720),
  part('右前减震器', '48510', 720),
  part('左前下摆臂', '48069', 860),
  part('右前下摆臂', '48068', 860),
  part('前轮轴承', '43570', 540),
  part('三元催化器', '25051', 8650),
  part('后桥总成', '42110', 6900),
  part('天窗密封条', '63251', 210),
];

/** Parts of which something special comes, by what it is. */
export const specialParts = {
  /** Its name stands for three parts of a car. */
  threeDecodes: '前刹车片',
  /** Its first quality gets 12 quotes. */
  twelveQuotes: '前刹车片',
  /** No reference price, not even after the prices are determined anew. */
  scarce: '天窗密封条',
  /** No reference price until the prices are determined anew. */
  scarceAtFirst: '尾门玻璃',
  /** Its reference prices are still being looked for. */
  pending: '后桥总成',
  /** Its second quality has a lowest price only. */
  priceMissing: '三元催化器',
  /** Its first quality is out of stock at all suppliers. */
  outOfStock: '发动机盖',
  /** What suppliers do to their quotes by the next look: the price rises, the first is withdrawn, the stock runs out. */
  priceRises: '左倒车镜总成',
  withdrawn: '右倒车镜总成',
  sellsOut: '点火线圈',
  /** Its quotes are for the several parts that it consists of. */
  resolvedToSeveral: '电子扇总成',
};

/** Part numbers of which something special comes. The catalogue knows them in every brand. */
export const specialPartNumbers = {
  ampersand: 'R&B 100-7 #2',
  /** Known, but of no vehicle type. */
  noVehicleTypes: 'ZX-0000-1',
  /** Stands for two parts. */
  twoEntries: '9004A',
  unknown: 'X99999999',
};

export const plainNumber = (text?: string | null) => (text ?? '').replace(/[\s-]/g, '').toUpperCase();

/** All numbers of a brand, each with its part. */
export const partNumbersOf = (brandId: string) =>
  sampleParts.flatMap((known) =>
    (known.kinds ?? ['']).map((remark, kind) => ({
      ...known,
      remark,
      oeCode: writePartNumber(brandId, known.group, kind),
    })),
  );

const groupByNumber = new Map(
  Object.keys(sampleBrands).flatMap((brandId) =>
    partNumbersOf(brandId).map(({ oeCode, ...known }) => [plainNumber(oeCode), known] as const),
  ),
);

/** The part that a garage asks for, by its number or else by its name. */
export const findPart = ({ oeCode, partsName }: { oeCode?: string | null; partsName?: string | null }) =>
  groupByNumber.get(plainNumber(oeCode)) ?? sampleParts.find(({ name }) => name === partsName);
