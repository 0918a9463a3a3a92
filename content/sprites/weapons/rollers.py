"""Weapons that roll over the ground."""
from weapon import *

# Cheese Wheel
wheel = piece('M0,-50A50,50 0 1 1 -46,-20L0,0z', 'yellow', shade=12,
              over=dot(16, 22, 9, shade('yellow'))
                   + dot(-18, 26, 7, shade('yellow'))
                   + dot(28, -10, 7, shade('yellow'))
                   + dot(8, -30, 5, shade('yellow'))
                   + line('M0,-43A43,43 0 1 1 -40,-17', 6, 'red'))
weapon('HeavyRoller', wheel, 0, before=line('M-62,8H-54M-66,26H-54M-58,44H-50', 6, 'yellow'), shot=wheel)

# Homesick Tyre
tyre = outlined(cog(0, 0, 51, 13, 0.12), 'rubber', 8) + ring(0, 0, 33, 6, shade('rubber')) + dot(0, 0, 22, '#FFE7C4', ink=8)
weapon('ReturnRoller',
       outlined(cog(0, 0, 51, 13, 0.12), 'rubber', 8)
       + ring(0, 0, 34, 6, rim('rubber'))
       + dot(0, 0, 24, 'steel', ink=7)
       + dots([around(0, 0, 14, a) for a in (0, 72, 144, 216, 288)], 4),
       0, 0.94,
       before=line('M14,8Q30,22 32,34', 5)
              + at(36, 46,
                   piece('M-14,-14L0,-24L14,-14V18H-14z', 'yellow', ink=6, shade=5)
                   + line('M-7,0L0,-6L7,0V9H-7z', 4, 'red'),
                   -14))

# Hot Potato
potato = (piece('M-44,6C-50,-24 -22,-40 6,-36C36,-36 52,-12 46,14C42,38 10,46 -12,42C-34,40 -42,26 -44,6z', 'wood',
                shade=10)
          + dots([(14, -20), (30, -2), (2, -8)], 4, shade('wood')))
weapon('FlameBall',
       potato
       + piece('M-48,2L-34,-8L-24,4L-8,-6L6,8L22,0L34,14L48,8C46,36 14,50 -10,46C-36,44 -48,26 -48,2z', 'steel',
               ink=6, shade=8,
               over=line('M-30,20L-18,32M0,24L10,34M24,22L18,36', 4, shade('steel'))),
       -8,
       before=at(-20, -40, steam(0, 0, 0.9)) + at(4, -44, steam(0, 0, 1.0)) + at(28, -38, steam(0, 0, 0.9)),
       shot=potato
            + piece('M-48,2L-34,-8L-24,4L-8,-6L6,8L22,0L34,14L48,8C46,36 14,50 -10,46C-36,44 -48,26 -48,2z', 'steel',
                    ink=6, shade=8),
       spark=flame(0, 14, 0.8))

# Penguin Slide
penguin = (piece('M-40,10L-66,0L-58,14L-68,26L-40,26z', 'orange', ink=6, shade=4)
           + piece('M-50,18C-50,-10 -14,-18 6,-22C12,-46 58,-48 60,-12C62,22 30,34 -6,34C-34,34 -50,30 -50,18z',
                   'rubber', shade=0, rim=4,
                   over=fill('M-60,12C-20,18 6,8 14,-2C20,-8 60,0 64,4V50H-60z', 'cream'))
           + piece('M16,-16C16,-32 32,-30 36,-22C40,-30 56,-30 56,-14C56,4 46,8 36,8C26,8 16,2 16,-16z', 'cream',
                   ink=5, rim=0, shade=0)
           + dots([(28, -14), (45, -14)], 4.5)
           + piece('M28,-6H46L37,6z', 'orange', ink=5, rim=2, shade=2)
           + piece('M4,-26L18,-20Q10,6 26,26L12,32Q-8,4 4,-26z', 'red', ink=6, shade=4)
           + piece('M-2,6C-18,-2 -40,-2 -46,6C-36,16 -14,18 0,14z', 'rubber', ink=6, shade=4))
weapon('Frostbite', penguin, 6, before=line('M-58,46H56M-30,58H30', 7, 'white'), shot=penguin)

# Shopping Cart
cart = (line('M-56,-44H-38L-22,24H40', 15)
        + line('M-56,-44H-38L-22,24H40', 6, 'red')
        + piece('M-34,-30H52L40,14H-24z', 'steel', shade=7,
                over=line('M-20,-34L-12,18M-2,-34L2,18M16,-34L14,18M34,-34L27,18M-40,-14H60M-40,0H60', 4))
        + dot(-14, 40, 11, 'rubber', ink=7)
        + dot(34, 40, 11, 'rubber', ink=7)
        + dots([(-14, 40), (34, 40)], 4, 'steel'))
weapon('BuzzSaw', cart, -14, 0.98, before=at(52, 8, piece('M-12,-10H8L16,0L8,10H-12z', 'green', ink=5, shade=3), 24), shot=cart)

# Ball of Wool
wool = piece(oval(0, 0, 44), 'blue', shade=12,
             over=line('M-40,-14Q0,-40 42,-8M-44,4Q0,-22 44,10M-40,22Q-4,-2 36,28M-16,-44Q24,-10 10,46M6,-46'
                       'Q44,-14 32,34',
                       5, shade('blue'))
                  + line('M-26,-22Q-12,-34 4,-34', 5, rim('blue')))
weapon('LightningBall',
       wool + line('M30,30C48,52 62,34 66,50', 14) + line('M30,30C48,52 62,34 66,50', 6, 'blue'),
       0,
       before=at(-40, -36, piece('M6,-22L-12,4H0L-6,22L14,-6H2L10,-22z', 'yellow', ink=5, rim=0, shade=0), -16),
       shot=wool)

# Fire Brigade: a fire engine.
engine = (piece('M-56,-8H14V-30H36Q44,-30 48,-22L58,2V30H-56z', 'red', shade=10,
                over=fill('M-60,6H62V14H-60z', 'yellow'))
          + outlined('M24,-20H38L46,-2H24z', '#CDEBEF', 5)
          + dot(-34, 32, 14, 'rubber', ink=7)
          + dot(34, 32, 14, 'rubber', ink=7)
          + dots([(-34, 32), (34, 32)], 5, 'steel')
          + piece('M14,-42H28V-30H14z', 'blue', ink=6, shade=3)
          + line('M-56,-16L10,-28M-52,-26L6,-38', 9)
          + line('M-56,-16L10,-28M-52,-26L6,-38', 3, 'steel'))
weapon('FlameWall',
       flame(-44, -18, 0.95) + flame(-18, -24, 1.05) + engine,
       0,
       shot=flame(-44, -18, 0.95) + flame(-18, -24, 1.05) + engine)

# Mad Vacuum
vacuum = (line('M-8,-14C-30,-56 20,-64 34,-36L44,24', 21)
          + line('M-8,-14C-30,-56 20,-64 34,-36L44,24', 9, 'yellow')
          + piece('M26,20H60L66,40H20z', 'steel', ink=6, shade=5)
          + piece('M-58,30C-62,-6 -36,-22 -10,-18C12,-16 18,8 16,30z', 'purple', shade=12,
                  over=fill('M-70,16H30V24H-70z', 'yellow'))
          + dot(-36, 36, 12, 'rubber', ink=7)
          + dot(0, 38, 9, 'rubber', ink=7)
          + eye(-26, 0, 9, (2, 1))
          + eye(-4, 0, 9, (2, 1))
          + brows(-15, -11, 22, 5, 8))
weapon('BloodSaw', vacuum, 0, shot=vacuum)

# Washing Day: a washing machine.
washer = (piece(box(-44, -52, 88, 104, 10), 'white', shade=10, over=fill('M-50,-60H50V-32H-50z', 'cream'))
          + dot(24, -42, 6, 'red', ink=4)
          + line('M-32,-42H0', 6, shade('steel'))
          + dot(0, 8, 32, 'steel', ink=7)
          + dot(0, 8, 22, 'blue', ink=6)
          + fill('M-20,10Q-8,2 2,10T21,8A22,22 0 0 1 -20,14z', '#FFFFFF')
          + fill('M-10,-2C-4,-10 8,-8 10,2C4,6 -6,6 -10,-2z', 'pink'))
weapon('Tornado', washer, -8, 0.98,
       before=''.join(dot(x, y, r, '#FFFFFF', ink=6) for x, y, r in ((-42, 46, 12), (-24, 54, 9), (44, 38, 9))),
       shot=washer,
       whirl=at(0, -52,
                line('M-60,-56Q0,-36 60,-56M-46,-28Q0,-10 46,-28M-32,0Q0,14 32,0M-18,26Q0,36 18,26M-6,48Q0,52 6,48',
                     20)
                + line('M-60,-56Q0,-36 60,-56M-32,0Q0,14 32,0M-6,48Q0,52 6,48', 9, '#FFFFFF')
                + line('M-46,-28Q0,-10 46,-28M-18,26Q0,36 18,26', 9, 'pink')))
