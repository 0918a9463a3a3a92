"""Weapons that split into pieces in the air."""
from weapon import *


def cherry(x, y, size=1.0):
    return at(x, y, piece(oval(0, 0, 25), 'red', shade=9) + line('M-13,-8Q-10,-16 -2,-17', 5, rim('red')), scale=size)


# Cherry Twins
weapon('TapTwins',
       line('M-24,22C-26,-10 -6,-38 20,-52C22,-30 26,-10 28,12', 14)
       + line('M-24,22C-26,-10 -6,-38 20,-52C22,-30 26,-10 28,12', 4, 'green')
       + leaf(18, -48, -8, 1.15)
       + cherry(-24, 26)
       + cherry(28, 20),
       0, one=cherry(0, 0))

# Doughnut
weapon('RingBurst',
       outlined('M50,0A50,50 0 1 0 26,43C20,36 24,30 15,26C8,24 10,18 8,16A18,18 0 1 1 18,0C18,4 17,8 14,11'
                'C20,14 18,20 24,22C34,24 30,32 37,34A50,50 0 0 0 50,0z',
                'wood', 7)
       + outlined('M42,-4A42,42 0 1 0 -18,36C-8,28 -2,34 2,24A25,25 0 1 1 25,0C30,8 40,6 42,-4z', 'pink', 5)
       + ''.join(line(f'M{x},{y}l{dx},{dy}', 6, c)
                 for x, y, dx, dy, c in ((-32, -8, 4, 7, 'yellow'), (-20, -28, 8, -2, 'teal'),
                                         (2, -34, 6, 5, '#FFFFFF'), (24, -24, 2, 8, 'yellow'),
                                         (-26, 14, 7, 4, '#FFFFFF'), (-8, 30, 7, -3, 'teal'))),
       0,
       piece=outlined('M-18,10A26,26 0 0 1 22,-14L12,-2A12,12 0 0 0 -6,14z', 'pink', 6))

# Bookshelf
weapon('CurtainFall',
       piece('M-50,30H50V44H-50z', 'wood', ink=6, shade=4)
       + piece('M-50,-44H-38V44H-50z', 'wood', ink=6, shade=0)
       + piece('M-36,-30H-18V30H-36z', 'blue', ink=6, shade=5, over=line('M-36,-18H-18', 5, 'yellow'))
       + piece('M-16,-40H4V30H-16z', 'red', ink=6, shade=5, over=line('M-16,-24H4', 5, 'cream'))
       + at(26, 2, piece('M-10,-34H10V30H-10z', 'green', ink=6, shade=5, over=line('M-10,14H10', 5, 'yellow')), 16)
       + piece('M40,-44H52V44H40z', 'wood', ink=6, shade=0),
       -14, 0.98,
       book=piece('M-30,-22H24V22H-30z', 'red', shade=6, over=line('M-18,-30V30', 5, shade('red')))
            + outlined('M-26,14H24V24H-26z', 'cream', 5))

# Pine Cone
scales = ''.join(piece(f'M{x - 15},{y}C{x - 15},{y + 16} {x + 15},{y + 16} {x + 15},{y}L{x},{y - 12}z', 'wood', ink=5,
                       rim=2, shade=4)
                 for y, row in ((38, (0,)), (24, (-13, 13)), (8, (-27, 0, 27)), (-8, (-32, -11, 11, 32)),
                                (-24, (-24, 0, 24)))
                 for x in row)
weapon('HeightBurst',
       piece(oval(0, 4, 32, 44), 'wood', shade=0)
       + scales
       + piece('M-34,-26C-30,-48 30,-48 34,-26C20,-18 -20,-18 -34,-26z', 'green', ink=6, shade=5)
       + line('M0,-44V-58', 12),
       10,
       seed=piece('M0,0C-18,-8 -50,-14 -52,4C-50,16 -16,10 0,8z', 'orange', ink=5, shade=3)
            + piece(oval(4, 4, 10), 'wood', ink=5, shade=3))

# Piggy Bank
pig = (line('M-24,36V48M18,36V48', 22)
       + line('M-24,36V46M18,36V46', 9, shade('pink'))
       + piece('M-48,6C-50,-26 -20,-38 4,-36C32,-34 44,-18 46,-2H58V18H44C38,36 18,42 -4,42C-30,42 -46,28 -48,6z',
               'pink', shade=12)
       + piece('M14,-30L22,-52L38,-32z', 'pink', ink=6, shade=4)
       + line('M-50,2q-14,-4 -10,-14', 6)
       + dot(32, -8, 5)
       + dots([(50, 5), (50, 12)], 2.5)
       + line('M-18,-36H4', 8))
weapon('PeakBurst',
       pig + line('M-26,-6L-14,4L-22,14L-8,24', 5),
       0,
       before=at(-8, -54, inside('coin'), 14, 0.34, origin=(50, 50)),
       coin=at(0, 0, inside('coin'), scale=0.5, origin=(50, 50)))

# Paint Bucket
weapon('DiveBurst',
       line('M-34,-26C-30,-64 34,-64 36,-26', 14)
       + line('M-34,-26C-30,-64 34,-64 36,-26', 4, 'steel')
       + piece('M-40,-24H40L32,42Q30,48 22,48H-22Q-30,48 -32,42z', 'red', shade=12,
               stripes=[('M-50,0H50V22H-50z', 'cream')])
       + piece(oval(0, -24, 40, 13), 'yellow', shade=3)
       + piece('M26,-32C52,-34 56,-12 54,6C54,18 40,18 40,6C40,-6 32,-8 26,-16z', 'yellow', ink=6, shade=5),
       22, 0.96,
       drop=piece('M34,0C20,-18 -10,-22 -24,-14C-38,-4 -36,12 -24,16C-8,22 20,16 34,0z', 'yellow', shade=7))

# Cactus Hug
weapon('Cactus',
       piece('M-18,52V-28C-18,-50 18,-50 18,-28V52z', 'leaf', shade=0, aside=-8, rim=0,
             over=line('M-6,-36V50M7,-36V50', 4, shade('leaf')))
       + piece('M-14,20C-44,22 -52,4 -52,-16C-52,-30 -34,-30 -34,-16C-34,-4 -28,2 -14,2z', 'leaf', shade=6)
       + piece('M14,12C44,14 52,-4 52,-24C52,-38 34,-38 34,-24C34,-12 28,-6 14,-6z', 'leaf', shade=6)
       + piece('M-12,-44C-24,-48 -20,-62 -10,-60C-8,-70 8,-70 10,-60C20,-62 24,-48 12,-44z', 'pink', ink=6, shade=4)
       + eyes(0, -20, 18, 7, (1, 1))
       + line('M-7,-4Q0,3 7,-4', 4.5),
       0,
       needle=outlined('M-26,-3L28,0L-26,3z', 'cream', 4))

# Sausage Chain
def sausage(x, y, turn):
    return at(x, y, piece(box(-25, -13, 50, 26, 13), 'red', shade=7) + line('M-14,-5H8', 4, rim('red')), turn)


weapon('RapidFire',
       line('M-26,30L-18,22M8,-2L16,-12', 16) + sausage(-38, 36, -30) + sausage(-4, 8, -50) + sausage(30, -30, -32),
       0, shot=sausage(0, 0, 0))

# Sewing Machine
weapon('MachineGun',
       piece('M-52,30H52V46H-52z', 'wood', shade=5)
       + piece('M-44,30V-14C-44,-34 -34,-38 -20,-38H26C42,-38 48,-30 48,-14V2H28V-10H-16V30z', 'rubber', shade=8)
       + line('M-30,-24H20', 5, 'yellow')
       + line('M38,4V24', 9)
       + line('M38,4V22', 3, 'steel')
       + piece(oval(-46, -14, 13), 'yellow', ink=6, shade=4)
       + piece(box(0, -56, 20, 18, 4), 'red', ink=6, shade=4, over=line('M-4,-50H24M-4,-44H24', 3, shade('red'))),
       0,
       shot=line('M-40,0H-6', 4, 'red') + outlined('M-10,-5L46,0L-10,5z', 'steel', 5) + dot(-4, 0, 3))

# Horseshoes
shoe = ('M-46,-40C-60,10 -34,48 0,48C34,48 60,10 46,-40L26,-36C34,6 20,26 0,26C-20,26 -34,6 -26,-36z')
horseshoe = piece(shoe, 'steel', shade=10) + dots([(-39, -18), (-36, 8), (-20, 30), (20, 30), (36, 8), (39, -18)], 4)
weapon('MiniV', horseshoe, 16, 0.94,
       before=''.join(piece(oval(x, y, 11), 'green', ink=5, rim=2, shade=3)
                      for x, y in ((-8, -12), (10, -10), (0, -26)))
              + line('M2,-6Q4,8 -4,12', 5, shade('green')),
       shot=horseshoe)

# Party Popper
bits = ''.join(at(x, y, outlined(box(-7, -5, 14, 10, 2), c, 4), turn)
               for x, y, turn, c in ((8, -46, 20, 'pink'), (38, -10, 50, 'blue'), (52, -36, 10, 'yellow'),
                                     (30, -56, 70, 'green')))
weapon('ScatterShot',
       piece('M-56,46C-44,56 -36,54 -30,46L30,2C26,-18 12,-28 -2,-30z', 'teal', shade=8,
             over=line('M-40,20L-22,40M-24,0L2,26', 8, 'yellow'))
       + at(14, -14, piece(oval(0, 0, 26, 11), 'cream', ink=6, shade=3), 48),
       0,
       before=line('M18,-18q16,2 14,-14t16,-10', 13) + line('M18,-18q16,2 14,-14t16,-10', 6, 'pink') + bits,
       strip=line('M-30,6q10,-18 20,0t20,0t20,-6', 14) + line('M-30,6q10,-18 20,0t20,0t20,-6', 7, 'pink'))

# Watering Can
weapon('Rain',
       line('M-30,-20C-60,-30 -62,20 -34,24', 16)
       + line('M-30,-20C-60,-30 -62,20 -34,24', 6, 'green')
       + piece('M22,14L46,-24L54,-18L34,34z', 'green', ink=6, shade=0)
       + piece('M-34,-24H22L30,42H-40z', 'green', shade=12, over=line('M-50,0H50', 7, rim('green')))
       + piece(oval(-6, -24, 29, 9), 'green', ink=6, shade=3)
       + piece('M38,-36L64,-18L58,-8L34,-26z', 'yellow', ink=6, shade=4),
       16, 0.9,
       before=''.join(at(x, y,
                         piece('M0,-12C8,0 9,4 9,8A9,9 0 0 1 -9,8C-9,4 -8,0 0,-12z', 'blue', ink=5, rim=2, shade=3),
                         -12)
                      for x, y in ((62, 10), (48, 26), (60, 44))),
       drop=piece('M0,-30C16,-8 20,4 20,14A20,20 0 0 1 -20,14C-20,4 -16,-8 0,-30z', 'blue', shade=7))

# Toolbox
spanner = piece('M-8,34V-6C-20,-12 -22,-30 -12,-38V-22H12V-38C22,-30 20,-12 8,-6V34Q0,44 -8,34z', 'steel', ink=6, shade=5)
weapon('Shrapnel',
       at(18, -30, spanner, 24)
       + at(-14, -30,
            piece('M-5,30V-20H5V30z', 'steel', ink=5, shade=0)
            + piece(box(-9, -40, 18, 28, 6), 'yellow', ink=6, shade=4),
            -14)
       + piece('M-50,-6H50V40Q50,48 42,48H-42Q-50,48 -50,40z', 'red', shade=12)
       + piece(box(-54, -16, 108, 18, 6), 'red', ink=6, shade=5)
       + piece(box(-14, 2, 28, 14, 4), 'yellow', ink=6, shade=4),
       0, spanner=at(0, 0, spanner, 90),
       nut=outlined(cog(0, 0, 17, 6, 0.15), 'steel', 6) + dot(0, 0, 7))

# Hungry Gulls
gull = (piece('M-22,0C-50,-40 -62,-34 -70,-30C-58,-8 -44,10 -20,16z', 'steel', ink=6, shade=5)
        + piece('M-46,16L-66,12L-58,26z', 'steel', ink=6, shade=3)
        + piece('M-48,16C-34,36 14,38 28,14C36,10 44,0 40,-14C36,-30 10,-32 6,-12C2,2 -20,6 -48,16z', 'white',
                shade=10)
        + piece('M38,-16L62,-8L38,0z', 'yellow', ink=6, shade=4)
        + dot(26, -14, 5)
        + piece('M-10,2C-24,-30 -14,-52 -6,-58C6,-40 12,-16 10,4z', 'steel', ink=6, shade=5))
weapon('SplitterBlast', gull, -6, 0.94,
       before=at(54, 6, piece(box(-5, -20, 10, 34, 2), 'yellow', ink=5, shade=3), 20),
       shot=piece('M-26,-20L-30,40H30L26,-20L14,-12L0,-22L-14,-12z', 'cream', shade=8,
                  stripes=[('M-12,-30H0V50H-14zM10,-30H22V50H10z', 'red')])
            + ''.join(piece(box(x, -38, 8, 24, 2), 'yellow', ink=5, shade=2) for x in (-18, -4, 10)),
       gull=gull)

# Polite Stones
pebble = (piece('M-44,14C-46,-14 -22,-26 0,-26C26,-26 46,-12 44,14C42,38 20,42 0,42C-22,42 -42,38 -44,14z', 'rock',
                shade=12)
          + eyes(2, 4, 26, 8, (2, 2))
          + line('M-6,22Q2,28 12,21', 5))
hat = (piece('M-18,0L-15,-30H15L18,0z', 'blue', ink=6, shade=4, over=line('M-20,-8H20', 6, 'red'))
       + piece(box(-30, -4, 60, 10, 5), 'blue', ink=6, shade=3))
weapon('StoneBlast', pebble + at(14, -34, hat, 18), 0, shot=pebble, small=at(0, 0, pebble, scale=0.6))

# Fridge Magnets: magnets in the shape of ladybirds.
weapon('Magnets',
       line('M-16,-42Q-24,-56 -32,-54M16,-42Q24,-56 32,-54', 6)
       + piece(oval(0, -28, 22), 'rubber', shade=5)
       + piece(oval(0, 8, 44), 'red', shade=12,
               over=line('M0,-40V60', 6) + dots([(-22, -6), (-20, 24), (22, -6), (20, 24)], 8))
       + dots([(-9, -38), (9, -38)], 5, '#FFFFFF'),
       14)

# Salt & Pepper
def shaker(color):
    return (piece('M-22,-20H22L30,36Q30,46 20,46H-20Q-30,46 -30,36z', color, shade=10)
            + piece('M-24,-18C-24,-48 24,-48 24,-18z', 'steel', shade=5)
            + dots([(-9, -30), (0, -36), (9, -30)], 3))


weapon('YinYang',
       at(-24, 4, shaker('cream'), -14, 0.94)
       + at(26, 4, shaker('rubber'), 14, 0.94)
       + at(0, 40, piece(star(0, 0, 15, 0.55, 8), 'red', ink=6, shade=3)),
       0, shot=shaker('cream'), pepper=shaker('rubber'))

# Boomerangs
boomerang = piece('M-58,38C-62,28 -54,22 -50,14L-14,-40C-6,-52 8,-52 16,-40L52,14C56,22 62,28 58,38'
                  'C52,46 42,42 36,36L6,2Q1,-4 -4,2L-36,36C-42,42 -52,46 -58,38z',
                  'wood', shade=8,
                  over=line('M-62,10L-28,36M62,10L28,36', 9, 'red') + line('M-50,-8L-16,18M50,-8L16,18', 6, 'cream'))
weapon('CircleShot', boomerang, 10, 1.02,
       before=line('M-46,-26A52,52 0 0 1 -14,-52M50,24A52,52 0 0 1 26,48', 7, 'yellow'),
       shot=boomerang)

# Flying Hen
weapon('SixPounder',
       piece('M-34,4L-58,-22L-54,2L-62,14L-40,22z', 'cream', ink=6, shade=5)
       + piece('M-42,8C-40,-6 -20,-4 -8,-10C0,-34 16,-44 32,-36C44,-28 42,-10 36,0C40,34 8,46 -10,42'
               'C-30,40 -44,26 -42,8z',
               'cream', shade=12)
       + piece('M-24,10C-40,-20 -20,-30 -4,-34C2,-14 6,2 2,14C-6,20 -18,18 -24,10z', 'cream', ink=6, shade=6)
       + piece('M38,-22L58,-14L38,-6z', 'yellow', ink=6, shade=4)
       + piece('M30,-6C40,-4 38,10 32,12C26,8 26,-2 30,-6z', 'red', ink=5, shade=3)
       + piece('M4,-26C4,-54 40,-56 46,-28C32,-34 18,-32 4,-26z', 'wood', ink=6, shade=4)
       + dot(30, -26, 10, '#CDEBEF', ink=5)
       + dot(31, -25, 4),
       0,
       before=piece(oval(-8, 58, 9, 11), 'white', ink=5, shade=3),
       egg=piece(oval(0, 0, 20, 26), 'white', shade=8))

# First Kiss: a heart.
heart = 'M0,46C-40,18 -52,-4 -46,-24C-38,-46 -12,-44 0,-24C12,-44 38,-46 46,-24C52,-4 40,18 0,46z'
weapon('LoveStory',
       piece(heart, 'red', shade=14)
       + line('M-32,-18Q-28,-30 -16,-31', 7, rim('red'))
       + piece('M-24,4C-14,-10 -6,-8 0,-2C6,-8 14,-10 24,4C14,12 8,20 0,20C-8,20 -14,12 -24,4z', 'pink', ink=5,
               shade=3)
       + line('M-20,5Q0,10 20,5', 4),
       -10, spark=piece(heart, 'pink', shade=14))

# Lollipop
spiral = 'M0,0C8,-8 16,4 6,12C-8,20 -22,6 -14,-10C-4,-28 24,-22 28,0C30,26 2,40 -20,30'
weapon('SweetBomb',
       line('M0,30V60', 18)
       + line('M0,34V58', 7, '#FFFFFF')
       + piece(oval(0, -10, 44), 'pink', shade=10, over=at(0, -10, line(spiral, 9, '#FFFFFF')))
       + line('M-26,-34Q-18,-44 -6,-46', 6, '#FFFFFF'),
       24,
       sweet=piece(oval(0, 0, 19), 'teal', shade=6)
             + piece('M-16,0L-36,-13V13zM16,0L36,-13V13z', 'teal', ink=6, shade=4))

# Pumpkin Hiccup
weapon('PumpkinBombs',
       piece('M-6,-32C-8,-44 -4,-54 8,-56L14,-46C8,-42 8,-36 8,-30z', 'green', ink=6, shade=3)
       + leaf(8, -38, 10, 1.0, 'green')
       + piece('M0,-34C40,-44 56,-14 52,10C48,38 26,48 0,44C-26,48 -48,38 -52,10C-56,-14 -40,-44 0,-34z', 'orange',
               shade=12,
               over=line('M-16,-34C-32,-10 -30,26 -16,46M16,-34C32,-10 30,26 16,46', 5, shade('orange')))
       + eyes(0, -6, 34, 9, (0, -3))
       + dots([(-32, 14), (32, 14)], 9, rim('orange'))
       + dot(0, 20, 8),
       0,
       small=at(0, 0,
                piece('M0,-34C40,-44 56,-14 52,10C48,38 26,48 0,44C-26,48 -48,38 -52,10C-56,-14 -40,-44 0,-34z',
                      'orange', shade=12,
                      over=line('M-16,-34C-32,-10 -30,26 -16,46M16,-34C32,-10 30,26 16,46', 5, shade('orange')))
                + line('M0,-36V-50', 10, 'green'),
                scale=0.6))
