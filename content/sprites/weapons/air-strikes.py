"""Weapons that mark a place, where something then falls from the sky."""
from weapon import *


def flower(x, y, color='#FFFFFF', size=1.0):
    petals = ''.join(dot(*around(0, 0, 13, 60 * i), 9, color, ink=5) for i in range(6))
    return at(x, y,
              petals
              + ''.join(dot(*around(0, 0, 13, 60 * i), 7, color) for i in range(6))
              + dot(0, 0, 8, 'yellow', ink=5),
              scale=size)


# Flower Pots
pot = (piece('M-32,-4H32L22,42Q20,48 14,48H-14Q-20,48 -22,42z', 'orange', shade=10)
       + piece(box(-40, -18, 80, 20, 6), 'orange', ink=6, shade=5))
plant = line('M0,-14V-36', 12) + line('M0,-14V-34', 4, 'green') + leaf(0, -18, -10, 0.8) + flower(0, -46)
weapon('AirStrike', plant + pot, 24, 0.96,
       shot=piece('M-24,0C-20,-16 14,-18 26,0C14,18 -20,16 -24,0z', 'white', shade=5),
       fall=plant + pot)

# Golf Lesson: a golf ball.
ball = piece(oval(0, 0, 36), 'white', shade=10,
             over=dots([(-14, -14), (2, -18), (16, -8), (-20, 2), (-4, -2), (12, 8), (-12, 16), (4, 22)],
                       3, shade('white')))
weapon('ArtillerySupport',
       piece('M-18,18H18L6,32L4,58H-4L-6,32z', 'red', ink=6, shade=0) + at(0, -14, ball),
       10,
       before=line('M44,-50L58,-62M52,-34L68,-40', 7, 'green'),
       shot=line('M0,40V-40', 10) + piece('M2,-42L40,-28L2,-12z', 'red', ink=6, shade=4),
       fall=ball, small=at(0, 0, ball, scale=0.6))

# Lost Luggage: a suitcase.
case = (line('M-14,-26V-38H14V-26', 15)
        + line('M-14,-26V-38H14V-26', 5, 'steel')
        + piece(box(-48, -26, 96, 66, 10), 'wood', shade=12, over=line('M-26,-40V50M26,-40V50', 10, 'red'))
        + dots([(-26, 4), (26, 4)], 5, 'yellow'))
old_plane = (line('M98,-36V28', 13)
             + line('M98,-34V26', 4, 'wood')
             + piece('M-108,-58H-84L-58,-16H-98z', 'red', ink=6, shade=5)
             + piece('M-104,-18C-60,-34 -10,-40 40,-34C78,-30 96,-18 96,-6C96,12 70,24 30,24H-22'
                     'C-60,20 -90,2 -104,-18z',
                     'cream', shade=12,
                     over=line('M-104,-6C-40,6 40,8 100,0', 9, 'red'))
             + piece('M30,-34C34,-54 60,-52 68,-30z', 'blue', ink=6, rim=2, shade=4)
             + dots([(-46, -17), (-22, -20), (2, -21)], 6)
             + fill('M-34,14H22V25H-28z', INK)
             + piece('M22,22L34,46L24,50L10,26z', 'cream', ink=6, shade=3)
             + piece('M-30,-6H34L14,12H-58z', 'red', ink=6, shade=5))
weapon('PlaneBombing',
       case
       + piece('M36,26C42,40 40,52 54,58C66,60 68,48 58,44C54,40 56,34 54,24z', 'teal', ink=6, shade=4,
               stripes=[('M30,34L70,28V34L30,40z', 'cream')]),
       -12,
       shot=piece('M-34,-18H34V18H-34z', 'cream', ink=6, shade=5, stripes=[('M-20,-20H-12V20H-20z', 'red')])
            + line('M-2,-4H24M-2,6H16', 4),
       fall=case, plane=old_plane)

# Paper Planes
plane = (piece('M-52,-10L60,0L-34,26L-24,8z', 'cream', shade=0,
               over=fill('M-24,8L60,0L-34,26z', shade('cream')) + line('M-40,-6L40,0M-24,8L60,0', 3.5, 'blue'))
         + piece('M-24,8L60,0L-14,42z', 'cream', ink=6, shade=4, over=line('M-18,16L20,14M-16,26L4,24', 3, 'red')))
pencil = piece('M-44,-9H22L46,0L22,9H-44z', 'yellow', ink=6, shade=5,
               over=fill('M22,-12H50V12H22z', 'cream')
                    + fill('M38,-12H50V12H38z', INK)
                    + fill('M-50,-12H-32V12H-50z', 'pink'))
weapon('Kamikaze', plane, -24,
       before=line('M-66,34Q-52,44 -40,34T-18,44', 5, 'blue', dash='9 8'),
       shot=pencil, fall=plane,
       ball=outlined('M-14,-6L-2,-16L12,-10L16,4L4,15L-12,10z', 'cream', 6) + line('M-6,-4L4,2L2,8', 3.5))

# Grumpy Cloud
cloud = 'M-46,26C-66,22 -62,-8 -42,-8C-44,-34 -10,-46 4,-26C18,-42 46,-30 42,-8C62,-10 66,22 46,26z'
weapon('CloudsWrath',
       piece(cloud, 'steel', shade=12)
       + eyes(0, 0, 30, 9, (0, 2))
       + brows(0, -12, 30, 6)
       + line('M-10,18Q0,10 10,18', 5),
       0,
       before=''.join(dot(x, y, 8, 'blue', ink=5) for x, y in ((-28, 42), (2, 52), (30, 40))),
       shot=piece('M0,-40L28,0L0,34L-28,0z', 'red', shade=0, over=fill('M0,-40L28,0H0zM0,0V40L-28,0z', 'yellow'))
            + line('M0,34q-10,10 0,20t-4,18', 5),
       fall=piece(oval(0, 0, 24), 'blue', shade=7, over=line('M-10,-8Q-6,-14 2,-14', 5, '#FFFFFF')))

# Weather Report: a lightning bolt.
bolt = 'M10,-50L-24,8H-2L-14,52L30,-14H8L22,-50z'
weapon('Lightning',
       piece('M-52,-30L-20,-42L18,-30L52,-42V32L18,44L-20,32L-52,44z', 'green', shade=8,
             over=fill('M-20,-60H18V60H-20z', shade('green'), 0.3)
                  + fill('M-52,10Q-30,0 -14,20T30,14L52,26V60H-52z', 'blue'))
       + piece(bolt, 'yellow', rim=0, shade=0),
       0,
       shot=line('M0,44V-10', 12)
            + piece('M-34,-16H10V-28L38,-10L10,8V-4H-34z', 'red', ink=6, shade=4)
            + dot(0, -34, 8, 'yellow', ink=5),
       bolt=piece(bolt, 'yellow', rim=0, shade=0))

# Pineapples
crown = ''.join(piece(f'M-8,0C{-14 + x * 0.4:g},-18 {x},-30 {x * 1.4:g},-40C{x + 6},-26 8,-14 8,0z', 'green', ink=5,
                      rim=2, shade=0)
                for x in (-24, 24, -12, 12, 0))
pineapple = (at(0, -20, crown)
             + piece(oval(0, 14, 32, 38), 'yellow', shade=10,
                     over=line('M-44,-6L24,56M-30,-22L40,42M-8,-34L50,20M44,-6L-24,56M30,-22L-40,42M8,-34L-50,20', 4,
                               shade('yellow'))))
weapon('CactusStrike', pineapple, 16, 0.96,
       shot=line('M0,40V-20', 11)
            + line('M0,40V-20', 4, 'wood')
            + piece('M-42,0C-36,-40 36,-40 42,0C28,-8 14,-8 0,0C-14,-8 -28,-8 -42,0z', 'pink', ink=6, shade=5,
                    stripes=[('M-12,-40H12L14,10H-14z', 'cream')]),
       fall=at(0, 0, pineapple, 180),
       slice=piece(oval(0, 0, 26), 'yellow', shade=7) + dot(0, 0, 9, '#FFE7C4', ink=5))

# Family Photo: a camera.
camera = (piece(box(-50, -22, 100, 64, 10), 'rubber', shade=10, over=line('M-60,-6H60', 8, 'red'))
          + piece(box(-44, -38, 26, 20, 5), 'steel', ink=6, shade=4)
          + dot(2, 10, 27, 'steel', ink=7)
          + dot(2, 10, 17, shade('blue'), ink=5)
          + dot(-4, 4, 5, '#FFFFFF'))
weapon('Flash',
       camera
       + piece('M14,-38L20,-22H34L40,-38z', 'steel', ink=6, shade=3)
       + piece(star(30, -50, 22, 0.55, 8), 'yellow', ink=6, rim=2, shade=4),
       -8,
       shot=line('M-20,30L-34,58M20,30L34,58M0,30V60', 9) + at(0, -8, camera, scale=0.86))

# Chili Rain
chili = (piece('M44,-30C52,-4 30,38 -46,44C-50,38 -48,34 -44,32C-14,22 4,-2 8,-30C14,-42 38,-44 44,-30z', 'red',
               shade=8)
         + line('M32,-18Q28,8 6,24', 6, rim('red'))
         + piece('M2,-26C4,-46 46,-50 52,-28C42,-22 34,-30 28,-24C20,-30 12,-20 2,-26z', 'green', ink=6, shade=4)
         + line('M28,-40Q30,-54 40,-58', 10))
weapon('NapalmStrike', flame(-48, 36, 0.9, -60) + chili, 0,
       shot=line('M-50,0H14', 16) + line('M-50,0H14', 6, 'wood') + piece(oval(32, 0, 24, 17), 'wood', ink=6, shade=5),
       fall=at(0, 0, chili, 0), flame=flame(0, 20))

# Sour Lemons
weapon('AcidStrike',
       piece(oval(0, 0, 48), 'yellow', shade=10)
       + dot(0, -2, 37, 'cream')
       + ''.join(fill(f'M0,-2L{around(0, -2, 32, 60 * i + 8)[0]:.4g},{around(0, -2, 32, 60 * i + 8)[1]:.4g}'
                      f'A32,32 0 0 1 {around(0, -2, 32, 60 * i + 52)[0]:.4g},{around(0, -2, 32, 60 * i + 52)[1]:.4g}'
                      f'z',
                      'yellow')
                 for i in range(6))
       + line('M-24,-14L-10,-8L-24,-2M24,-14L10,-8L24,-2', 6)
       + line('M-14,18q7,-9 14,0t14,0', 6),
       -10, before=at(46, -44, leaf(0, 0, -20, 0.9)),
       shot=piece('M-20,0C-14,-12 10,-12 22,0C10,12 -14,12 -20,0z', 'cream', ink=6, shade=4),
       fall=piece('M-46,0C-40,-8 -34,-30 0,-32C30,-32 36,-10 48,0C36,10 30,32 0,32C-34,30 -40,8 -46,0z', 'yellow',
                  shade=9)
            + line('M-24,-12Q-12,-22 4,-22', 6, rim('yellow')))

# Ice Cream Van: an ice cream cone, with scoops that fall.
cone = piece('M-28,0H28L0,58z', 'wood', shade=0, over=line('M-30,4L10,50M-8,-4L24,34M30,4L-10,50M8,-4L-24,34', 4, shade('wood')))


def scoop(x, y, color, size=1.0):
    return at(x, y,
              piece('M-26,8C-34,-32 34,-32 26,8C18,18 10,6 4,12C-4,20 -10,8 -16,14C-22,18 -26,14 -26,8z', color,
                    shade=7),
              scale=size)


weapon('Blizzard',
       cone
       + scoop(-16, -8, 'pink', 0.95)
       + scoop(17, -8, 'teal', 0.95)
       + scoop(0, -34, 'cream', 0.95)
       + piece(oval(2, -58, 8), 'red', ink=5, shade=3),
       12, 0.96, shot=at(0, -20, cone), fall=scoop(0, 4, 'pink', 1.3), fall2=scoop(0, 4, 'teal', 1.3),
       fall3=scoop(0, 4, 'cream', 1.3))

# Mousetraps
cheese = piece('M-18,10L16,-14Q24,-4 22,10z', 'yellow', ink=6, shade=5) + dot(6, 2, 3.5, shade('yellow'))
trap = (piece(box(-54, -32, 108, 64, 6), 'wood', shade=9)
        + line('M4,-20H44V20H4', 15)
        + line('M4,-20H44V20H4', 5, 'steel')
        + line('M4,-26V26', 15)
        + line('M4,-24V24', 6, 'steel', dash='5 4')
        + line('M-44,-18V18', 6, 'red')
        + at(-18, 2, cheese, -8, 1.15))
weapon('MineStrike', trap, -20, 1.0,
       shot=outlined('M-10,-6L4,-12L12,0L2,10L-10,6z', 'yellow', 6),
       trap=at(0, 0, trap, scale=(1, 0.6)),
       fall=line('M-52,-48L0,40L52,-48M-18,-52L0,40L18,-52', 5)
            + piece('M-58,-44C-52,-112 52,-112 58,-44C46,-54 30,-54 20,-46C8,-54 -8,-54 -20,-46'
                    'C-30,-54 -46,-54 -58,-44z',
                    'cream', shade=8,
                    stripes=[('M-20,-120H20V-30H-20z', 'red')])
            + at(0, 56, trap, scale=(0.8, 0.5)))

# Sky Whale
whale = (piece('M-46,-6C-62,-14 -68,-28 -64,-36C-56,-36 -50,-30 -46,-24C-46,-34 -38,-42 -30,-40'
               'C-30,-26 -32,-14 -36,-8z',
               'blue', ink=6, shade=4)
         + piece('M-46,-4C-34,-10 -14,-34 20,-32C48,-30 56,-8 50,8C42,26 10,28 -10,22C-28,16 -40,8 -46,-4z', 'blue',
                 shade=8,
                 over=fill('M54,0C30,12 0,10 -24,4L-10,40H60z', 'cream')
                      + line('M4,14V30M18,13V30M32,10V28', 4, shade('cream')))
         + dot(28, -8, 6)
         + dot(30, -10, 2, '#FFFFFF'))
weapon('Airship',
       line('M-12,20L-14,42M22,20L20,42', 6)
       + whale
       + piece(box(-20, 38, 44, 20, 5), 'orange', ink=6, shade=5, over=line('M-20,48H30', 4, shade('orange'))),
       0,
       before=line('M14,-36q-2,-14 -12,-16M16,-36q2,-14 14,-16', 6, 'blue'),
       shot=piece('M-22,20L-12,-30H12L22,20z', 'red', shade=8, stripes=[('M-30,-12H30V2H-30z', 'cream')])
            + piece(oval(0, 22, 32, 12), 'red', ink=6, shade=4)
            + dot(0, -38, 8, 'yellow', ink=5),
       whale=at(0, 0, whale, scale=1.6),
       bubble=dot(0, 0, 28, '#BFE9F5', ink=6) + line('M-14,-8Q-10,-16 0,-17', 6, '#FFFFFF'))

# Full Bathtub
tub = (piece('M-46,28L-52,48H-34L-30,30zM46,28L52,48H34L30,30z', 'yellow', ink=6, shade=4)
       + piece('M-54,-12H54C54,22 38,36 20,36H-20C-38,36 -54,22 -54,-12z', 'cream', shade=12)
       + piece(box(-60, -22, 120, 15, 7), 'cream', ink=6, shade=4))
foam = (''.join(dot(x, y, r, '#FFFFFF', ink=6) for x, y, r in ((-34, -28, 12), (-14, -34, 15), (8, -30, 12)))
        + ''.join(dot(x, y, r - 2, '#FFFFFF') for x, y, r in ((-34, -26, 12), (-14, -32, 15), (8, -28, 12))))
weapon('SovietBomb',
       line('M42,-16V-46H24V-38', 15) + line('M42,-16V-46H24V-38', 5, 'steel') + foam + tub,
       -10, 0.96,
       before=piece('M8,52C14,60 14,66 8,68C2,66 2,60 8,52z', 'blue', ink=4, shade=2),
       shot=piece(box(-32, -22, 64, 44, 14), 'yellow', shade=8,
                  over=dots([(-14, -6), (6, 2), (18, -8), (-6, 10)], 4, shade('yellow'))),
       fall=tub)

# Spring Clean: a chair, a boot, a lamp and a trombone.
chair = (piece('M-30,40L-34,56H-24L-20,40zM30,40L34,56H24L20,40z', 'wood', ink=5, shade=0)
         + piece('M-34,-46Q-34,-54 -26,-54H26Q34,-54 34,-46V20H-34z', 'red', shade=8,
                 over=dots([(-14, -30), (14, -30), (0, -14)], 4, shade('red')))
         + piece(box(-34, 6, 68, 24, 8), 'red', ink=6, shade=7)
         + piece(box(-50, -10, 22, 54, 10), 'red', ink=6, shade=7)
         + piece(box(28, -10, 22, 54, 10), 'red', ink=6, shade=7))
weapon('Armagedon', at(0, 0, chair, 172), 0, 0.96,
       before=line('M-58,48V60M-40,56V68M46,50V64', 6, 'cream'),
       shot=line('M-50,0H4', 16)
            + line('M-50,0H4', 6, 'wood')
            + ''.join(piece('M0,-6C14,-22 38,-18 44,0C38,18 14,22 0,6z', 'pink', ink=6, shade=5) for _ in (1,)),
       chair=chair,
       boot=piece('M-14,-34H12V8C24,10 38,14 38,28H-18C-22,12 -14,-8 -14,-34z', 'wood', shade=7)
            + line('M-20,28H38', 10),
       lamp=line('M0,0V34', 13)
            + line('M0,0V34', 5, 'yellow')
            + piece('M-16,-34H16L32,4H-32z', 'pink', ink=6, shade=6)
            + piece(oval(0, 38, 22, 8), 'yellow', ink=6, shade=3),
       trombone=line('M-44,-8H30M-44,10H20C34,10 34,-8 30,-8', 13)
                + line('M-44,-8H30M-44,10H20C34,10 34,-8 30,-8', 5, 'yellow')
                + piece('M30,-2L56,-22V18z', 'yellow', ink=6, shade=5))
