/** Shapes on a canvas of 400 by 300, in the order in which they are drawn. */
type Shape = [path: string, colour: string];

/**
 * Starts at the leftmost point and draws two half circles, there and back: `disc(200, 140, 22)`
 * begins at 178, 140, goes 44 to the right and 44 back.
 */
const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

/**
 * Each key is the caption written under the picture, and the order of the keys decides the file
 * numbers. Within a picture, later shapes cover earlier ones, so the largest comes first.
 */
const photos: Record<string, Shape[]> = {
  刹车盘: [
    [disc(200, 140, 105), '#9aa3ad'],
    [disc(200, 140, 62), '#6d7680'],
    [disc(200, 140, 22), '#22272c'],
  ],
  大灯: [
    ['M60 190Q90 70 340 80Q330 180 230 200Z', '#dfe9f2'],
    [disc(150, 155, 32), '#a9c4dc'],
    [disc(235, 138, 36), '#fff3c4'],
  ],
  保险杠: [
    ['M30 110Q200 60 370 110L350 200Q200 235 50 200Z', '#b3202a'],
    ['M110 150H290V185H110Z', '#22272c'],
  ],
  零件号: [
    ['M70 60H330V220H70Z', '#f7f5ee'],
    [
      'M95 90H305V104H95ZM95 122H240V136H95ZM95 156H110V200H95ZM120 156H126V200H120ZM136 156H156V200H136ZM166 156H172V200H166ZM182 156H212V200H182Z',
      '#22272c',
    ],
  ],
  轮胎: [
    [disc(200, 140, 110), '#22272c'],
    [disc(200, 140, 68), '#c6ccd2'],
    [disc(200, 140, 16), '#4c545c'],
  ],
  后视镜: [
    ['M90 90Q220 50 310 100Q320 180 240 200Q120 200 90 160Z', '#1f4e8c'],
    ['M115 105Q220 75 285 112Q290 165 230 180Q140 180 115 150Z', '#bcd5ea'],
  ],
  火花塞: [
    ['M180 40H220V110H180Z', '#f3f4f6'],
    ['M160 110H240V150H160Z', '#8b949e'],
    ['M178 150H222V215H178Z', '#b9a37a'],
  ],
  机油滤芯: [
    ['M130 55H270V215H130Z', '#e8641b'],
    ['M130 80H270V120H130Z', '#ffffff'],
  ],
  水箱: [
    ['M60 70H340V210H60Z', '#3a4149'],
    ['M85 85H315V95H85ZM85 110H315V120H85ZM85 135H315V145H85ZM85 160H315V170H85ZM85 185H315V195H85Z', '#9aa3ad'],
  ],
};

/** A file on the phone, under an address that ends in its name. */
export const addressOf = (file: File) => `${URL.createObjectURL(file)}#/${file.name}`;

/**
 * Turns one entry into a JPEG file and returns its address. Everything runs synchronously, which
 * lets `phonePictures` hand out the list without a promise.
 */
const develop = ([caption, shapes]: [string, Shape[]], index: number) => {
  const canvas = document.createElement('canvas');
  canvas.width = 400;
  canvas.height = 300;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('No canvas');
  // Painted first over the whole canvas, since JPEG has no transparency and bare areas would turn
  // black.
  pen.fillStyle = '#565d63';
  pen.fillRect(0, 0, 400, 300);
  for (const [path, colour] of shapes) {
    pen.fillStyle = colour;
    pen.fill(new Path2D(path));
  }
  pen.fillStyle = '#ffffff';
  pen.font = '26px sans-serif';
  pen.textAlign = 'center';
  pen.fillText(caption, 200, 282);
  // A data URL holds its Base64 content after the comma; `atob` then gives one character per byte,
  // which the next step turns back into numbers.
  const [, content = ''] = canvas.toDataURL('image/jpeg').split(',');
  const bytes = Uint8Array.from(atob(content), (byte) => byte.charCodeAt(0));
  // Index 0 becomes `IMG_2001.jpg`, and the ninth picture `IMG_2009.jpg`.
  return addressOf(new File([bytes], `IMG_200${index + 1}.jpg`, { type: 'image/jpeg' }));
};

let album: string[] | undefined;

/** The addresses of the pictures in the phone's album. */
export const phonePictures = () => {
  // Drawn on the first call only. Later calls get the same array, so the addresses stay the same
  // and a caller must not change it.
  album ??= Object.entries(photos).map(develop);
  return album;
};
