"""Weapons that fire a single shell."""
from weapon import *

# Mister Boom: an iron ball with a bow tie.
tie = (piece('M-4,0L-30,-15Q-36,0 -30,15z', 'red', ink=6, shade=5) + piece('M4,0L30,-15Q36,0 30,15z', 'red', ink=6, shade=5)
       + piece(box(-9, -10, 18, 20, 6), 'red', ink=6, shade=4))
weapon('BigShot',
       piece(oval(0, -4, 48), 'rubber', shade=14)
       + line('M-30,-22Q-22,-38 -4,-40', 8, rim('rubber'))
       + dot(-34, -10, 4, rim('rubber'))
       + piece('M-34,30L0,16L34,30L18,44L0,26L-18,44z', 'cream', ink=6, shade=4)
       + at(0, 32, tie),
       14)

# Tin Rocket: a rocket made of soup tins.
fins = (piece('M-22,-16C-34,-36 -52,-38 -58,-34C-50,-26 -50,-18 -50,-12z', 'blue')
        + piece('M-22,16C-34,36 -52,38 -58,34C-50,26 -50,18 -50,12z', 'blue'))
weapon('Bazooka',
       piece('M-44,-11C-64,-18 -70,-4 -62,-2C-76,0 -80,2 -80,4C-78,6 -72,8 -62,8C-70,18 -58,22 -44,12z', 'yellow',
             rim=0, shade=0,
             over=fill('M-44,-6C-58,-6 -66,2 -66,2C-66,2 -58,8 -44,6z', '#FFFFFF'))
       + fins
       + piece('M56,0C40,24 6,30 -46,18V-18C6,-30 40,-24 56,0z', 'cream', shade=10,
               over=fill('M24,-40H60V40H24z', 'red')
                    + fill('M24,8H60V40H24z', shade('red'))
                    + line('M24,-30V30M-8,-30V30', 5))
       + dot(4, 0, 11, 'blue', ink=6)
       + dot(1, -3, 3, '#FFFFFF'),
       UP, 0.94)

# Burnt Toast: a slice of toast with a burning corner.
weapon('Flame',
       flame(22, -24, 1.0, 20)
       + piece('M-36,48V0C-54,-6 -50,-40 -22,-40H22C50,-40 54,-6 36,0V48z', 'wood', shade=6,
               over=fill('M-24,37V-8C-34,-12 -30,-28 -18,-28H18C30,-28 34,-12 24,-8V37z', '#7A4A3A')
                    + fill('M0,-50H60V0Q30,8 22,-12Q0,-14 0,-50z', shade('rubber'))
                    + dots([(-8, 4), (8, 16), (-12, 24)], 4, '#5A3036')),
       10)

# Plunger: it flies with its cup in front.
weapon('Needler',
       line('M-56,0H10', 22)
       + line('M-56,0H10', 9, 'wood')
       + line('M-54,-2H0', 3, rim('wood'))
       + piece('M4,-12C14,-34 30,-36 38,-38C46,-26 48,-10 48,0C48,10 46,26 38,38C30,36 14,34 4,12z', 'red')
       + piece(box(-8, -16, 18, 32, 7), 'red', ink=6)
       + fill(oval(44, 0, 8, 30), INK),
       UP)

# Belly Flop: a hippo in a bathing cap, arms wide.
hippo = (piece('M-34,20C-50,20 -62,10 -60,-4C-48,-8 -40,4 -28,6z', 'purple', ink=6, shade=4)
         + piece('M34,20C50,20 62,10 60,-4C48,-8 40,4 28,6z', 'purple', ink=6, shade=4)
         + piece('M-30,-20C-38,20 -34,52 0,52C34,52 38,20 30,-20z', 'purple')
         + piece('M-36,14C-40,-4 -18,-8 0,-8C18,-8 40,-4 36,14C34,30 18,34 0,34C-18,34 -34,30 -36,14z', 'purple',
                 ink=6, shade=6)
         + dots([(-12, 4), (12, 4)], 5)
         + fill('M-14,20Q0,28 14,20V30H-14z', 'cream')
         + line('M-18,20Q0,28 18,20', 5))
weapon('SkipCharge',
       hippo
       + eyes(0, -20, 28, 8, (0, 3))
       + piece('M-34,-24C-34,-60 34,-60 34,-24C16,-30 -16,-30 -34,-24z', 'yellow', shade=6)
       + dots([(-14, -42), (4, -46), (18, -38)], 4, shade('yellow')),
       -8)

# Jellyfish
tentacles = ''.join(tube(f'M{x},10q{-8 * s},14 0,26t0,20', 6, 'teal', ink=5) for x, s in ((-28, 1), (-9, -1), (10, 1), (29, -1)))
weapon('WaveShell',
       tentacles
       + piece('M-48,12C-52,-54 52,-54 48,12C42,22 34,22 28,12C22,22 12,22 8,12C2,22 -8,22 -14,12'
               'C-20,22 -28,22 -32,12C-38,22 -46,20 -48,12z',
               'pink', shade=10)
       + line('M-30,-18Q-22,-34 -6,-36', 7, rim('pink'))
       + eyes(2, -8, 26, 8, (1, 2)),
       12)

# Ironing Board
weapon('Horizon',
       line('M-44,34L30,-30M-44,-30L30,34', 17)
       + line('M-44,34L30,-30M-44,-30L30,34', 6, 'steel')
       + piece('M-56,-20H14C42,-20 60,-10 62,0C60,10 42,20 14,20H-56Q-62,0 -56,-20z', 'cream', shade=8,
               over=line('M-42,-30V30M-20,-30V30M2,-30V30M24,-30V30', 8, 'teal') + line('M-70,0H70', 8, 'teal')),
       UP)

# Lazy Anvil: an anvil asleep on a pillow.
weapon('HangStone',
       piece('M-54,34C-60,18 -44,16 -38,22H38C44,16 60,18 54,34C60,50 44,52 38,46H-38C-44,52 -60,50 -54,34z', 'pink',
             shade=8)
       + piece('M-44,-34H52C52,-16 34,-10 18,-8C14,4 18,14 28,18V26H-28V18C-18,14 -14,2 -18,-6'
               'C-34,-8 -46,-18 -44,-34z',
               'steel', shade=10)
       + shut_eyes(0, -20, 26, 7)
       + line('M-6,-8h8', 4),
       0,
       before=line('M30,-62H44L32,-48H46', 6) + line('M50,-66h9l-8,9h9', 4))

# Bubble Gum
weapon('ColorStrike',
       piece('M-40,26L-58,40Q-46,50 -32,40z', 'purple', ink=6, shade=4)
       + piece(oval(4, -4, 50), 'pink', shade=14, over=dot(20, 14, 9, rim('pink'), opacity=0.5))
       + line('M-26,-20Q-18,-38 2,-42', 9, '#FFFFFF')
       + dot(-32, -6, 5, '#FFFFFF'),
       0)

# Magic Wand: a star on a stick.
weapon('MagicArrow',
       line('M-58,0H16', 20)
       + line('M-58,0H16', 7, 'purple')
       + line('M-58,0H-44', 7, '#FFFFFF')
       + line('M4,0H14', 7, '#FFFFFF')
       + piece(star(34, 0, 30, 0.52, 5, 0), 'yellow', shade=6),
       UP,
       before=sparkle(-30, -40, 12, 'teal') + sparkle(46, 36, 10, 'pink') + sparkle(10, -62, 8, '#FFFFFF'))

# Big Yawn: the moon in a nightcap.
weapon('Hyperblast',
       piece(oval(0, 8, 46), 'cream', shade=12)
       + dots([(-32, 22), (30, 30)], 5, shade('cream'))
       + shut_eyes(0, -2, 34, 8)
       + fill(oval(2, 28, 17, 20), INK)
       + fill('M-10,40Q2,30 14,40Q8,47 2,47Q-6,47 -10,40z', 'red')
       + piece('M-42,-12C-40,-50 10,-62 52,-40C60,-34 60,-24 54,-16C46,-28 36,-30 28,-28L40,-8'
               'C14,-22 -14,-22 -42,-12z',
               'blue', shade=6)
       + piece(oval(52, -10, 10), 'purple', ink=6, shade=4)
       + line('M-42,-12C-14,-24 16,-24 42,-8', 14)
       + line('M-42,-12C-14,-24 16,-24 42,-8', 5, '#FFFFFF'),
       -8)

# Lava Lamp
weapon('PlasmaBlast',
       piece('M-16,-40H16L32,24H-32z', 'teal', ink=7, shade=0,
             over=fill('M-6,-14C-16,-12 -14,6 -2,6C12,6 10,-16 -6,-14zM-24,26C-20,6 -2,14 4,8C14,2 26,12 28,26z',
                       'pink')
                  + dot(8, -26, 5, 'pink')
                  + line('M-18,-20L-24,4', 5, '#FFFFFF'))
       + piece('M-34,22H34L24,54H-24z', 'steel', shade=10)
       + piece('M-12,-58H12L18,-38H-18z', 'steel', shade=4),
       14)

# Big Mushroom: it flies with its cap in front, and has fins behind.
weapon('Nuke',
       piece('M-26,-14L-58,-32V-12L-44,0L-58,12V32L-26,14z', 'yellow', shade=8)
       + piece('M8,-24C-16,-18 -30,-18 -44,-14V14C-30,18 -16,18 8,24z', 'cream')
       + piece('M4,-46C44,-46 60,-22 60,0C60,22 44,46 4,46C-4,30 -4,-30 4,-46z', 'red', shade=14,
               over=dot(32, -18, 11, '#FFFFFF')
                    + dot(44, 12, 8, '#FFFFFF')
                    + dot(16, 14, 9, '#FFFFFF')
                    + dot(14, -34, 6, '#FFFFFF')),
       UP)
