"""Popcorn: a striped tub. The heap of popcorn on it looks like a small mushroom cloud."""
from tank import *

hull = 'M10,214L16,166Q20,146 46,146L388,138Q418,138 424,164L430,206Q430,234 400,236L44,242Q14,242 10,214z'


def heap(places):
    """Puffs of popcorn with one outline around all of them."""
    bows = ''.join('M{:.4g},{:.4g}A{r},{r} 0 0 1 {:.4g},{:.4g}'.format(*around(x, y, r - 7, 40),
                                                                       *around(x, y, r - 7, 140), r=r - 7)
                   for x, y, r in places)
    return (''.join(dot(x, y, r + 5) for x, y, r in places)
            + ''.join(dot(x, y, r - 5, 'cream') for x, y, r in places).replace(lit('cream'), shade('cream'))
            + ''.join(dot(x, y - r * 0.14, r * 0.84 - 4, '#FFFFFF') for x, y, r in places)
            + ''.join(dot(x + 4, y + 2, r * 0.26, 'yellow') for x, y, r in places[::2])
            + line(bows, 5, shade('cream')))


cloud = [(84, 0, 34), (236, 0, 34), (120, -46, 44), (204, -46, 44), (160, -74, 48), (160, -10, 46), (116, 6, 34),
         (204, 8, 34), (72, -34, 28), (250, -34, 28)]

tank('popcorn', 'yellow', trunnion=(228, 104), track='M74,222L360,222A50,50 0 0 1 362,322L74,322A50,50 0 0 1 74,222z',
     hull=under('M30,228H414L398,262Q220,250 46,262z')
          + cel(hull, 'yellow', shade=18)
          + cel(box(52, 158, 246, 20, 10), 'rubber', ink=7, rim=2, shade=4)
          + line('M66,168H284', 5, 'red', dash='18 10')
          + dot(70, 206, 12, 'blue', ink=6)
          + dot(106, 206, 12, 'red', ink=6),
     tower=cel('M78,22H242L226,146H94z', 'blue', shade=18,
               stripes=[('M104,10H130L138,150H118zM150,10H172L168,150H152zM192,10H218L202,150H184z', 'cream')]),
     heap=(heap(cloud), (160, 30)),
     kernel=heap([(-10, -6, 15), (10, -8, 15), (0, 10, 16)]),
     mantlet=cel(oval(0, 0, 30), 'blue', ink=9) + dot(0, 0, 9),
     # The barrel is a tin scoop.
     barrel=cel('M218,80H288V128H218z', 'wood', shade=14)
            + cel('M280,56L344,44Q354,44 354,104T344,164L280,152z', 'steel', shade=26,
                  over=line('M300,70V138', 6, shade('steel')))
            + muzzle(345, 104, 44),
     wheel=wheel('blue'), small_wheel=wheel('cream', bolts=4))
