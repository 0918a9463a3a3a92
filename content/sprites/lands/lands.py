"""The pictures of the story map: three for each kind of land, 1200 wide, and the connectors between two kinds. All have
the same hills, so any two fit together. Landmarks and things are at least 210 away from both edges, where the next
picture begins."""
import random
from math import hypot
from typing import NamedTuple

from ground import blend
from kit import *

SKY_STRETCHES = (0, 2, 0, 1074)  # In tall windows only this part of the sky is stretched.
WIDTH, SEAM = 1200, 200


class Land(NamedTuple):
    sky: tuple  # Colours of the sky, from the top to the horizon.
    far: tuple
    near: tuple  # Colours of the plants on the horizon.
    field: tuple  # Colours of the field, from far to near.
    rim: tuple  # Colours of the rim above the soil: lit side, shade and edge.
    soil: tuple  # Colours of the soil, the band in it, light and dark pebbles.
    patch: tuple


LANDS = {'forest': Land(('#57BDD8', '#A4DEDD', '#FFF1CF'), ('#B4DFC0', '#97CDB2'), ('#86C79A', '#6AB38F'),
                        ('#CBE98A', '#AEDD68', '#93D04C', '#7CC23C'),
                        ('#79D13C', '#2F9E50', '#DDFB80'),
                        ('#F58F3C', '#EA7B34', '#FFB066', '#D25E38'),
                        ('#DDF3A4', '#74B838')),
         'night': Land(('#2B2A7E', '#6A4FB8', '#F2A7C4'), ('#A476C8', '#8C62BC'), ('#7455B4', '#5D45A2'),
                       ('#B589E0', '#9D70D4', '#8A5DC8', '#7950BC'),
                       ('#4FE0D0', '#1F93A8', '#C4FFF2'),
                       ('#E0589A', '#CF4A90', '#F285B8', '#A83584'),
                       ('#C9A4EC', '#6A44AC')),
         'desert': Land(('#F79A6B', '#FFC98A', '#FFF1CF'), ('#F9C79A', '#EFAE90'), ('#F2B27C', '#E0946F'),
                        ('#FFE6AC', '#FFD98C', '#FFCB6E', '#F8B956'),
                        ('#FFC93F', '#D98732', '#FFF4A6'),
                        ('#E8704A', '#DB6044', '#F79A6B', '#B8453F'),
                        ('#FFF0C8', '#EBA548'))}


# ---------- hills that all lands share ----------

def hill(y, height, phase):
    return lambda x: (y + height * sin(2 * pi * x / WIDTH + phase) + height * 0.5 * sin(4 * pi * x / WIDTH + 1.7 * phase + 1)
                      + height * 0.18 * sin(10 * pi * x / WIDTH + phase))


FAR, RIM = hill(318, 26, 0.4), hill(806, 9, 1.4)
FIELDS = hill(414, 7, 1), hill(482, 16, 2.6), hill(580, 20, 0.3), hill(700, 16, 4)


def points(line_of, left, right, step=20):
    return [(x, line_of(x)) for x in range(left, right + step, step)]


def join(places):
    return 'L'.join(f'{x:.0f},{y:.0f}' for x, y in places)


def below(line_of, left, right, color, foot=1080):
    return fill(f'M{join(points(line_of, left, right))}L{right},{foot}L{left},{foot}z', color)


def fade(left, right, top, foot, *stops):
    name = new_id()
    steps = ''.join(f'<stop offset="{offset}" stop-color="{color}" stop-opacity="{opacity}"/>'
                    for offset, color, opacity in stops)
    return (f'<linearGradient id="{name}" x2="0" y2="1">{steps}</linearGradient><rect x="{left}" y="{top}"'
            f' width="{right - left}" height="{foot - top}" fill="url(#{name})"/>')


def cut(path, body):
    name = new_id()
    return f'<clipPath id="{name}"><path d="{path}"/></clipPath><g clip-path="url(#{name})">{body}</g>'


def air(land, left, right):
    sky = fade(left, right, 0, 440, (0, land.sky[0], 1), (0.55, land.sky[1], 1), (1, land.sky[2], 1))
    return (sky
            + below(FAR, left, right, land.far[0], 440)
            + below(lambda x: FAR(x) + 26 + 10 * sin(6 * pi * x / WIDTH), left, right, land.far[1], 440))


def haze(land, left, right):
    return fade(left, right, 250, 440, (0, land.sky[2], 0), (1, land.sky[2], 0.6))


def growth(kind, left, right):
    """The plants on the horizon: round trees, pointed firs or low dunes."""
    land, chance = LANDS[kind], random.Random(5)
    if kind == 'desert':
        return below(hill(396, 12, 3.1), left, right, land.near[0], 440) + below(hill(408, 8, 5), left, right, land.near[1], 440)
    count = 26 if kind == 'forest' else 30
    row = [((i + chance.uniform(-0.2, 0.2)) * WIDTH / count, chance.uniform(0.75, 1.2)) for i in range(count)]
    row = [(x + shift, size) for shift in (-WIDTH, 0, WIDTH) for x, size in row if left - 60 < x + shift < right + 60]
    if kind == 'forest':
        return (fill(''.join(oval(round(x), round(402 - q * 8), round(34 * q)) for x, q in row), land.near[0])
                + fill(''.join(oval(round(x), round(416 - q * 8), round(33 * q)) for x, q in row), land.near[1]))
    return ''.join(f'<path d="M{x - 26 * q:.0f},430L{x:.0f},{404 - 66 * q:.0f}L{x + 26 * q:.0f},430z"'
                   f' fill="{land.near[i % 2]}" stroke="{land.near[i % 2]}" stroke-width="8"'
                   f' stroke-linejoin="round"/>'
                   for i, (x, q) in enumerate(row))


def field(kind, left, right, seed=None):
    land = LANDS[kind]
    body = ''.join(below(line_of, left, right, color, 840) for line_of, color in zip(FIELDS, land.field))
    chance = random.Random(seed)
    for _ in range(26 if seed is not None else 0):  # Flat patches, such as moss.
        y = chance.uniform(440, 770)
        near = 0.6 + (y - 440) / 600
        half = chance.uniform(22, 54) * near
        x = chance.uniform(206 + half, 994 - half)
        body += fill(f'M{x - half:.0f},{y:.0f}q{half:.0f},{-13 * near:.0f} {2 * half:.0f},0'
                     f'q{-half:.0f},{9 * near:.0f} {-2 * half:.0f},0z',
                     land.patch[chance.random() < 0.5], 0.6)
    return body


def front(kind, left, right):
    """The front edge of the land: grass as in battles, and the soil below it."""
    land, wide = LANDS[kind], right - left > 600
    left, right = left - 20, right + 20
    top = points(RIM, left, right)
    under = [(x, RIM(x) + 36 + 13 * sin(2 * pi * x / WIDTH * 17) + 8 * sin(2 * pi * x / WIDTH * 9 + 1)) for x, _ in top][::-1]
    soft = (f'{under[0][0]},{under[0][1]:.0f}'
            + ''.join(f'Q{x},{y:.0f} {(x + a) / 2:.0f},{(y + b) / 2:.0f}' for (x, y), (a, b) in zip(under, under[1:]))
            + f'L{under[-1][0]},{under[-1][1]:.0f}')
    grass = f'M{join(top)}L{soft}z'
    ground, band, light, dark = land.soil
    soil = (fill(f'M{left},780H{right}V1080H{left}z', ground)
            + below(hill(884, 12, 2), left, right, band)
            + below(hill(930, 12, 2.2), left, right, ground)
            + below(hill(986, 12, 5), left, right, band))
    chance = random.Random(6)
    for i in range(22 if wide else 9):
        x, y, q = (chance.uniform(230, 970)
                   if wide else chance.uniform(-170, 170), chance.uniform(866, 1050), chance.uniform(12, 24))
        soil += fill(f'M{x - q:.0f},{y:.0f}q{q * 0.8:.0f},{-q:.0f} {2 * q:.0f},{-q * 0.2:.0f}'
                     f'q{q * 0.3:.0f},{q:.0f} {-q:.0f},{q * 0.9:.0f}q{-q:.0f},0 {-q:.0f},{-q * 0.7:.0f}z',
                     light if i % 2 else dark)
    lit_, shade_, edge = land.rim
    return (cut(f'M{join(top)}L{right},1080L{left},1080z', soil + at(0, 15, fill(grass, dark, 0.6)))
            + fill(grass, shade_)
            + cut(grass, at(0, -11, fill(grass, lit_)) + line(f'M{join(top)}', 20, edge))
            + line(f'M{soft}', 7)
            + line(f'M{join(top)}', 8))


# ---------- landmarks: without outlines, in two or three tones, as they are far away ----------

def teapot():
    """A hill in the shape of a teapot. Its steam is a cloud."""
    lit_, dark, light = '#9BD3AB', '#7FBE9F', '#C3E9BE'
    belly = 'M544,420C520,330 570,262 674,258C778,262 826,330 802,420z'
    return (fill('M786,330C840,330 838,270 874,250L896,272C870,300 874,372 794,384zM562,300C490,262 470,372 554,392'
                 'L556,368C512,356 520,300 570,326z',
                 dark)
            + fill(belly, lit_)
            + fill('M674,258C778,262 826,330 802,420L720,420C750,350 730,290 674,258z', dark)
            + fill('M600,270C604,236 744,236 748,270C710,282 638,282 600,270z', light)
            + dot(674, 236, 17, lit_)
            + ''.join(dot(x, y, r, '#FFFFFF', opacity=0.6)
                      for x, y, r in ((898, 232, 13), (908, 208, 19), (932, 184, 27), (902, 170, 21)))
            + ''.join(line(f'M{x},{y}q14,-16 28,0q14,-16 28,0', 6, light)
                      for x, y in ((590, 320), (630, 356), (682, 312))))


def cupcake():
    """A hill in the shape of a cupcake with a burning candle."""
    return (fill('M500,300H740L716,424H524z', '#9BD3AB')
            + ''.join(fill(f'M{x},300H{x + 24}L{x + 20},424H{x + 6}z', '#7FBE9F') for x in (530, 590, 650, 704))
            + fill('M480,306C450,264 500,240 520,238C520,196 570,176 620,176C680,176 724,200 722,238'
                   'C748,242 790,268 760,306C700,330 540,330 480,306z',
                   '#D6EFC6')
            + fill('M640,176C690,182 724,200 722,238C748,242 790,268 760,306C730,320 690,324 660,324'
                   'C700,280 690,210 640,176z',
                   '#B4DFC0')
            + fill('M610,120h24v62h-24z', '#97CDB2')
            + fill('M622,70C644,92 640,118 622,118C604,118 600,92 622,70z', '#FFF3B0')
            + dot(622, 100, 60, '#FFF8C4', opacity=0.25))


def basket():
    """A hill in the shape of a basket of wool, with knitting needles."""
    return (line('M470,120L640,300M800,110L650,300', 13, '#7FBE9F')
            + dot(470, 120, 15, '#D6EFC6')
            + dot(800, 110, 15, '#D6EFC6')
            + dot(560, 300, 66, '#B4DFC0')
            + dot(710, 300, 62, '#97CDB2')
            + dot(636, 262, 74, '#C3E9BE')
            + ''.join(line(path, 6, '#9BD3AB')
                      for path in ('M574,232Q640,280 704,236', 'M566,260Q640,312 708,266',
                                   'M600,200Q636,262 610,328'))
            + fill('M474,320H798L770,430H502z', '#86C79A')
            + ''.join(line(f'M{480 + 4 * i},{340 + 24 * i}H{792 - 4 * i}', 7, '#6AB38F') for i in range(4)))


def stars(keep_off):
    chance = random.Random(8)
    return ''.join(dot(x, y, q, '#FFF3D0', opacity=0.5 if q < 3 else 0.85)
                   for x, y, q in ((chance.randint(214, 986), chance.randint(20, 250), chance.choice((2.5, 3, 4)))
                                   for _ in range(52))
                   if hypot(x - keep_off[0], y - keep_off[1]) > 200)


def glow(x, y):
    # Ends below the upper edge. In tall windows, it would otherwise be stretched to a beam of light.
    return dot(x, y, 156, '#FFF8C4', opacity=0.1) + dot(x, y, 132, '#FFF8C4', opacity=0.16)


def biscuit_moon():
    """A moon like a biscuit with a bite."""
    moon = ('M640,60A104,104 0 1 0 744,164C730,170 712,160 712,144C694,146 680,132 686,114C668,110 664,88 676,78'
            'C664,70 650,62 640,60z')
    crumbs = [(590, 110), (640, 110), (566, 160), (616, 160), (666, 168), (590, 210), (640, 214), (690, 206)]
    return (stars((640, 164))
            + glow(640, 164)
            + fill(moon, '#FFE9B4')
            + cut(moon, fill('M500,190Q640,290 780,170V300H500z', '#F6CE92') + dots(crumbs, 7, '#EDBB7C')))


def croissant_moon():
    moon = 'M700,62C600,60 540,130 560,210C580,280 670,300 730,262C660,262 622,220 626,170C630,120 660,84 700,62z'
    return (stars((640, 164))
            + glow(640, 164)
            + fill(moon, '#FFE0A0')
            + cut(moon,
                  fill('M500,200Q620,290 760,250V320H500z', '#F6CE92')
                  + line('M640,60L600,140M574,110L612,170M550,170L622,190M560,230L630,214M600,290L650,240', 8,
                         '#EDBB7C')))


def doughnut_moon():
    sugar = [(580, 110), (624, 86), (676, 92), (716, 130), (724, 176), (566, 156), (572, 204), (700, 224)]
    return (stars((640, 164))
            + glow(640, 164)
            + f'<path d="{oval(640, 164, 104)}{oval(640, 164, 36)}" fill-rule="evenodd" fill="#F6CE92"/><path'
              f' d="{oval(640, 158, 92)}{oval(640, 160, 44)}" fill-rule="evenodd" fill="#FFC2DC"/>'
            + ''.join(line(f'M{x},{y}l{8 if i % 2 else -4},{5 if i % 3 else -7}', 6,
                           ('#FFFFFF', '#B9F1FF', '#FFF8B8')[i % 3])
                      for i, (x, y) in enumerate(sugar)))


def sun(x, y):
    return dot(x, y, 120, '#FFFFFF', opacity=0.25) + dot(x, y, 74, '#FFFCEB')


def cups():
    """Rocks in the shape of cups."""
    body = sun(470, 250)
    for x, foot, width, count in ((330, 420, 150, 3), (570, 424, 110, 2)):
        for i in range(count):
            q, top = width * (1 - 0.12 * i), foot - (i + 1) * 62
            body += fill(f'M{x - q / 2:.0f},{top}L{x + q / 2:.0f},{top}L{x + q * 0.36:.0f},{top + 64}'
                         f'L{x - q * 0.36:.0f},{top + 64}z',
                         '#F3AE86')
            body += fill(f'M{x + q * 0.1:.0f},{top}L{x + q / 2:.0f},{top}L{x + q * 0.36:.0f},{top + 64}'
                         f'L{x + q * 0.02:.0f},{top + 64}z',
                         '#E2938C')
            body += (fill(f'M{x - q / 2 - 5:.0f},{top - 7}h{q + 10:.0f}v12h{-q - 10:.0f}z', '#FFD2A4')
                     + line(f'M{x + q * 0.46:.0f},{top + 14}q30,-2 24,18q-6,18 -34,14', 9, '#E2938C'))
    return body


def sandwiches():
    """Pyramids in the shape of sandwiches."""
    body = sun(760, 220)
    for x, half, height in ((420, 150, 190), (640, 110, 140), (250 + 40, 70, 90)):
        face = f'M{x - half},426L{x},{426 - height}L{x + half},426z'
        body += (fill(face, '#F6C595')
                 + cut(face,
                       fill(f'M{x},{426 - height}L{x + half},426H{x + half * 0.3:.0f}z', '#E2A088')
                       + ''.join(fill(f'M{x - half},{426 - height * share:.0f}h{2 * half}v13h{-2 * half}z', color)
                                 for share, color in ((0.62, '#C9D68A'), (0.34, '#F09A84')))))
    return body


def shakers():
    """An old town in the shape of a salt shaker, a pepper mill and a colander."""
    body = (sun(330, 240)
            + fill('M560,424C560,300 800,300 800,424z', '#F3AE86')
            + fill('M700,330C770,346 800,384 800,424H730C738,384 726,350 700,330z', '#E2938C')
            + dots([(610, 384), (650, 360), (694, 356), (640, 402), (690, 396), (736, 388)], 8, '#D98A80'))
    for x, color, dark in ((440, '#FFDDB0', '#EFB48F'), (870, '#E8A183', '#CF857F')):
        body += (fill(f'M{x - 40},424L{x - 30},250H{x + 30}L{x + 40},424z', color)
                 + fill(f'M{x + 6},424V250H{x + 30}L{x + 40},424z', dark)
                 + fill(f'M{x - 34},250C{x - 34},200 {x + 34},200 {x + 34},250z', '#F3AE86')
                 + dots([(x - 12, 228), (x + 2, 222), (x + 14, 230)], 4, '#D98A80'))
    return body


# ---------- things in the fields ----------

def night_tree():
    tree = inside('umbrella-tree')
    for old, new in ((tones('leaf'), tones('teal')), (tones('wood'), Tones('#CBB0F0', '#8A5DC8', '#5D45A2'))):
        for a, b in zip(old, new):
            tree = tree.replace(a, b)
    return tree


def mushroom():
    return (dot(50, 40, 62, '#CBFFF0', opacity=0.16)
            + cel('M36,56H64C62,74 66,88 74,102H28C36,88 38,74 36,56z', 'cream', ink=8, rim=3, shade=8)
            + cel('M4,58C0,-8 100,-8 96,58C70,72 30,72 4,58z', 'teal', ink=8, shade=12,
                  over=dot(30, 34, 9, rim('teal')) + dot(60, 24, 7, rim('teal')) + dot(74, 44, 6, rim('teal'))))


def sugar():
    return (cel('M72,64L128,58L134,106L76,112z', 'white', ink=8, rim=3, shade=12)
            + cel('M10,58L68,62L66,112L12,110z', 'white', ink=8, rim=3, shade=12)
            + cel('M42,12L96,6L100,60L46,64z', 'white', ink=8, rim=3, shade=12)
            + dots([(58, 26), (74, 40), (84, 22), (26, 76), (44, 86), (92, 76), (110, 84)], 2.6, shade('white')))


def put(name, x, y, scale, flip=False):
    own = {'night-tree': (night_tree, (138, 432), 1 / 1.5), 'mushroom': (mushroom, (50, 98), 1), 'sugar': (sugar, (70, 108), 1)}
    if name in own:
        draw, root, size = own[name]
        return at(x, y, draw(), scale=scale * size, flip=flip, origin=root)
    if name == 'gopher':
        return at(x, y, inside('gopher-body') + at(0, -5, inside('gopher-helmet')), scale=scale, flip=flip, origin=(96, 126))
    return place(name, x, y, scale=scale / 1.5, flip=flip)


# At the lower edge, tall things stand beside the places of the player's tank, which would seem to sit on them.
THINGS = {'forest': [('umbrella-tree', 792, 466, 0.5, 1), ('rock', 262, 770, 0.6, 0),
                     ('grass-tuft', 352, 782, 0.8, 0), ('grass-tuft', 800, 784, 0.8, 1),
                     ('gopher', 424, 792, 0.62, 0), ('umbrella-tree', 680, 786, 0.44, 0)],
          'forest2': [('umbrella-tree', 300, 470, 0.5, 0), ('umbrella-tree', 360, 462, 0.4, 1),
                      ('dandelions', 300, 784, 0.7, 0), ('rock', 700, 778, 0.5, 1),
                      ('umbrella-tree', 514, 788, 0.44, 0), ('grass-tuft', 880, 782, 0.8, 1)],
          'forest3': [('umbrella-tree', 900, 468, 0.5, 1), ('melon-chair', 300, 784, 0.5, 0),
                      ('grass-tuft', 420, 782, 0.8, 0), ('gopher', 900, 792, 0.62, 1),
                      ('umbrella-tree', 746, 790, 0.46, 1)],
          'night': [('night-tree', 776, 456, 0.48, 1), ('mushroom', 286, 770, 0.8, 0),
                    ('mushroom', 336, 788, 0.54, 1), ('mushroom', 826, 780, 0.6, 1), ('night-tree', 914, 456, 0.4, 0),
                    ('mushroom', 918, 782, 0.8, 0)],
          'night2': [('night-tree', 300, 458, 0.46, 0), ('mushroom', 470, 780, 0.7, 1),
                     ('mushroom', 520, 792, 0.5, 0), ('night-tree', 746, 790, 0.46, 1),
                     ('mushroom', 910, 784, 0.6, 0)],
          'night3': [('night-tree', 460, 456, 0.44, 1), ('night-tree', 530, 462, 0.34, 0),
                     ('mushroom', 380, 786, 0.7, 0), ('night-tree', 272, 790, 0.44, 0), ('mushroom', 720, 784, 0.8, 1),
                     ('mushroom', 776, 794, 0.5, 0)],
          'desert': [('sugar', 792, 462, 0.56, 0), ('sugar', 290, 776, 0.8, 0), ('cactus', 684, 786, 0.5, 1),
                     ('rock', 850, 778, 0.6, 0), ('cactus', 920, 462, 0.5, 0)],
          'desert2': [('cactus', 300, 464, 0.46, 0), ('rock', 420, 780, 0.6, 1), ('cactus', 540, 790, 0.56, 0),
                      ('sugar', 800, 782, 0.8, 1), ('cactus', 930, 788, 0.4, 1)],
          'desert3': [('rock', 700, 462, 0.4, 0), ('cactus', 506, 788, 0.46, 1), ('signpost', 572, 786, 0.5, 0),
                      ('sugar', 720, 784, 0.7, 0), ('cactus', 900, 786, 0.36, 0)]}
LANDMARKS = {'forest': teapot, 'forest2': cupcake, 'forest3': basket, 'night': biscuit_moon, 'night2': croissant_moon,
             'night3': doughnut_moon, 'desert': cups, 'desert2': sandwiches, 'desert3': shakers}
# The things at the edges of a connector, for each kind of land: where the land ends, and where it begins.
SEAMS = {'forest': ([('grass-tuft', -150, 776, 0.8, 0)], [('umbrella-tree', 62, 470, 0.56, 1)]),
         'night': ([], [('night-tree', 58, 472, 0.48, 1), ('mushroom', 84, 776, 0.7, 0)]),
         'desert': ([], [])}


def put_all(things):
    return ''.join(put(*thing) for thing in sorted(things, key=lambda thing: thing[2]))


for number, (name, landmark) in enumerate(LANDMARKS.items()):
    kind = name.rstrip('23')
    land = LANDS[kind]
    # At night the landmark is a moon in the sky, behind the hills.
    sky = air(land, 0, WIDTH).replace('<path', landmark() + '<path', 1) if kind == 'night' else air(land, 0, WIDTH)
    save(f'map-chunk-{name}',
         sky
         + haze(land, 0, WIDTH)
         + (landmark() if kind != 'night' else '')
         + growth(kind, 0, WIDTH)
         + field(kind, 0, WIDTH, number)
         + front(kind, 0, WIDTH)
         + put_all(THINGS[name]),
         (0, 0, WIDTH, 1080), (0, 0), borders=SKY_STRETCHES)


def between(first, second, share, dusk):
    """The sky between two lands. In the middle it has the most of the colour of dusk."""
    warmth = 0.42 * sin(pi * share)
    return LANDS[first]._replace(sky=tuple(blend(blend(a, b, share), dusk, warmth)
                                           for a, b in zip(LANDS[first].sky, LANDS[second].sky)),
                                 far=tuple(blend(blend(a, b, share), dusk, warmth / 2)
                                           for a, b in zip(LANDS[first].far, LANDS[second].far)))


for first, second in (('forest', 'night'), ('night', 'desert'), ('desert', 'forest')):
    dusk = '#FF8F9A' if 'night' in (first, second) else '#FFE7B0'
    body, steps = air(LANDS[first], -SEAM, SEAM) + haze(LANDS[first], -SEAM, SEAM), 6
    for i in range(steps + 1):  # The colour of the sky changes in slanting steps.
        land = between(first, second, (i + 1) / (steps + 1), dusk) if i < steps else LANDS[second]
        x = -SEAM + 26 + (2 * SEAM - 96) * i / steps
        body += cut(f'M{x + 44:.0f},0C{x + 60:.0f},120 {x - 20:.0f},200 {x + 6:.0f},300S{x - 6:.0f},400 {x:.0f},440'
                    f'H{SEAM}V0z',
                    air(land, -SEAM, SEAM) + haze(land, -SEAM, SEAM))
    for kind, left, right in sorted(((first, -SEAM, 0), (second, 0, SEAM)), key=lambda side: side[0] != 'desert'):
        body += growth(kind, left, right)
    edge = (f'M{-SEAM - 4},400L6,400C40,440 -30,470 8,510S60,570 14,610S-40,680 10,720S44,780 4,830S-40,900 6,940'
            f'S50,1010 0,1090L{-SEAM - 4},1090z')
    body += (field(second, -SEAM, SEAM)
             + front(second, -SEAM, SEAM)
             + at(13, 5,
                  cut(edge,
                      fill(f'M{join(points(lambda x: FIELDS[0](x) + 6, -SEAM - 20, SEAM))}V1080H{-SEAM - 20}z', INK,
                           0.3))))
    save(f'map-connector-{first}-{second}',
         body
         + cut(edge, field(first, -SEAM, SEAM) + front(first, -SEAM, SEAM))
         + put_all(SEAMS[first][0] + SEAMS[second][1]),
         (-SEAM, 0, 2 * SEAM, 1080), (0, 0), borders=SKY_STRETCHES)
