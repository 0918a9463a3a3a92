"""Weapons that leave something on the ground, and weapons that help the player's own tank."""
from weapon import *

# Hot Sauce: a bottle.
bottle = (piece('M-10,-48H10V-22C26,-16 28,-4 28,6V40Q28,50 18,50H-18Q-28,50 -28,40V6C-28,-4 -26,-16 -10,-22z', 'red',
                shade=10, over=fill('M-40,6H40V32H-40z', 'yellow'))
          + flame(0, 30, 0.42)
          + piece(box(-13, -62, 26, 16, 4), 'green', ink=6, shade=4))
fire = at(0, 0,
          piece('M-46,36C-62,12 -44,2 -46,-16C-34,-10 -30,-2 -28,6C-26,-16 -10,-26 -8,-48C14,-34 18,-14 18,0'
                'C24,-4 26,-12 26,-20C44,-2 52,20 40,42C30,62 -32,62 -46,36z',
                'orange', rim=0, shade=0,
                over=fill('M-32,44C-44,28 -30,20 -28,10C-18,18 -20,26 -14,22C-10,10 -2,10 0,-12C14,24 16,16 14,24'
                          'C20,26 24,18 26,12C36,26 32,44 20,52z',
                          'yellow')))
weapon('Napalm', fire + at(0, 10, bottle, -10, 0.72), 0, 1.04, shot=bottle)

# Open Fridge
fridge = (piece(box(-42, -56, 62, 110, 9), 'teal', shade=10)
          + outlined(box(-32, -46, 42, 88, 4), '#E3F7FF', 5)
          + line('M-32,-16H10M-32,14H10', 5)
          + piece(box(-26, -38, 12, 20, 3), 'cream', ink=4, shade=3)
          + dot(0, -26, 7, 'red', ink=4)
          + piece(box(-28, -2, 18, 14, 2), 'yellow', ink=4, shade=3)
          + piece(box(-10, 20, 12, 20, 3), 'blue', ink=4, shade=3)
          + piece('M20,-54L50,-40V58L20,46z', 'teal', shade=0, aside=-6)
          + line('M42,-6V12', 6))
weapon('Frostblast', fridge, -6, 0.96, before=sparkle(-52, -30, 11, '#FFFFFF', 5) + sparkle(-50, 30, 8, 'blue', 5), shot=fridge)

# Alarm Clocks
clock = (line('M-26,34L-36,50M26,34L36,50', 14)
         + line('M-26,34L-36,50M26,34L36,50', 5, 'steel')
         + ''.join(piece(f'M{6 * s},-38C{12 * s},-60 {44 * s},-56 {46 * s},-26z', 'steel', ink=6, shade=5)
                   for s in (-1, 1))
         + line('M0,-40V-52', 9)
         + piece(oval(0, 6, 42), 'red', shade=10)
         + dot(0, 4, 29, 'cream', ink=6)
         + line('M0,4L-13,18M0,4V-14', 7)
         + dot(0, 4, 4, 'red'))
weapon('MineField', clock, 10, 0.96, before=line('M-62,-34L-54,-40M62,-20L54,-28', 7, 'red'), shot=clock)

# Wet Floor: a warning sign.
sign = (piece('M8,-52H20L46,50H26z', 'yellow', ink=6, shade=0)
        + piece('M-14,-52H14L30,50H-30z', 'yellow', shade=9)
        + piece('M-8,-22C-10,-40 10,-40 12,-24z', 'rubber', ink=0, rim=0, shade=0)
        + fill(box(-16, -22, 34, 10, 4), INK)
        + dots([(-9, -8), (11, -8)], 5)
        + line('M-16,10q8,-7 16,0t16,0M-18,24q9,-7 18,0t18,0', 5))
weapon('Barricades', sign, -6,
       before=piece('M-58,52C-40,42 40,42 62,52C40,62 -40,62 -58,52z', 'blue', ink=5, shade=2),
       shot=piece('M-10,-52H10L24,50H-24z', 'yellow', shade=9),
       sign=sign)

# Happy New Year: a rocket.
firework = (line('M-60,0H-18', 15)
            + line('M-60,0H-18', 5, 'wood')
            + piece(box(-26, -18, 50, 36, 5), 'pink', shade=8,
                    stripes=[('M-30,-30H-14L-4,30H-20zM6,-30H20L30,30H16z', '#FFFFFF')])
            + piece('M24,-26L58,0L24,26z', 'yellow', shade=0, over=fill('M20,0H60V30H20z', shade('yellow'))))
weapon('Fireworks', firework, -50, 0.98,
       before=piece(star(-38, -32, 21, 0.52), 'yellow', ink=6, rim=2, shade=5)
              + piece(star(42, 34, 18, 0.52), 'blue', ink=6, rim=2, shade=5)
              + sparkle(-6, -58, 9, 'pink')
              + sparkle(56, -6, 8),
       shot=firework,
       star=piece(star(0, 0, 30, 0.52), 'yellow', rim=3, shade=7),
       star2=piece(star(0, 0, 30, 0.52), 'blue', rim=3, shade=7),
       star3=piece(star(0, 0, 30, 0.52), 'pink', rim=3, shade=7))

# Ice Cubes
cube = piece('M-38,-20L0,-42L40,-24V22L2,46L-38,26z', '#9ADCF7', rim=0, shade=0,
             over=fill('M-38,-20L0,-42L40,-24L2,-2z', '#E3F7FF')
                  + fill('M2,-2L40,-24V22L2,46z', 'blue', 0.55)
                  + dot(-14, 14, 11, 'red')
                  + line('M-14,4Q-12,-6 -4,-8', 4, shade('green'))
                  + line('M-38,-20L2,-2L40,-24M2,-2V46', 5, '#FFFFFF'))
weapon('IceSplitter', cube, 8, 1.1,
       before=sparkle(46, -44, 10, '#FFFFFF', 5),
       shot=piece(box(-50, -26, 100, 52, 8), 'blue', shade=9,
                  over=line('M-17,-26V26M17,-26V26M-50,0H50', 5, shade('blue'))),
       cube=cube)

# Pickle Jar
pickle = (piece('M-12,-30C0,-36 12,-30 12,-14V18C12,32 -12,32 -12,18z', 'green', ink=5, shade=5)
          + dots([(-2, -14), (4, 2), (-4, 14)], 2.5, shade('green')))
jar = piece('M-30,-34C-42,-26 -42,-18 -42,-10V36Q-42,50 -28,50H28Q42,50 42,36V-10C42,-18 42,-26 30,-34z', '#D8F3A0',
            rim=0, shade=0,
            over=fill('M-50,-14H50V60H-50z', '#B4DD62')
                 + at(-18, 10, pickle, -10)
                 + at(8, 14, pickle, 8)
                 + at(30, 8, pickle, -4)
                 + line('M-33,-10V24', 6, '#FFFFFF'))
weapon('CorrosiveShot',
       jar
       + line('M-30,-34H30', 13)
       + line('M-30,-34H30', 5, '#FFFFFF')
       + at(34, -50, piece(box(-30, -9, 60, 18, 6), 'yellow', ink=6, shade=5), 30),
       0, 0.98,
       shot=jar + piece(box(-34, -48, 68, 18, 6), 'yellow', ink=6, shade=5),
       drop=piece('M0,-24C14,-6 16,4 16,10A16,16 0 0 1 -16,10C-16,4 -14,-6 0,-24z', 'green', ink=6, shade=5))

# Chemistry Set: a flask.
flask = (piece('M-13,-50H13V-16L44,38Q48,52 34,52H-34Q-48,52 -44,38L-13,-16z', '#E3F7FF', rim=0, shade=0,
               over=fill('M-60,34H60V60H-60z', 'teal')
                    + fill('M-60,14H60V34H-60z', 'yellow')
                    + fill('M-60,-4H60V14H-60z', 'pink')
                    + line('M-8,-40V-14L-30,26', 6, '#FFFFFF'))
         + piece(box(-20, -60, 40, 13, 5), '#E3F7FF', ink=6, rim=0, shade=0))
weapon('Rupture', flask, 12, 0.98, before=dot(34, -48, 7, 'pink', ink=5) + dot(48, -28, 5, 'teal', ink=5), shot=flask)

# ---------- weapons that help the tank that fires them ----------

# Soap Bubble
def bubble(radius, ink=7):
    return (dot(0, 0, radius, '#9FE3E8', ink=ink, opacity=0.9)
            + ring(0, 0, radius * 0.84, radius * 0.1, 'pink', 0.75)
            + ring(0, 0, radius * 0.73, radius * 0.07, 'teal', 0.6)
            + line(f'M{-radius * 0.5:g},{-radius * 0.32:g}'
                   f'Q{-radius * 0.34:g},{-radius * 0.58:g} {-radius * 0.04:g},{-radius * 0.62:g}',
                   radius * 0.13, '#FFFFFF')
            + dot(-radius * 0.58, -radius * 0.06, radius * 0.07, '#FFFFFF'))


# The bubble around a tank, through which the tank is visible.
shield = (dot(0, 0, 112, '#CBFFF0', opacity=0.2)
          + ring(0, 0, 100, 7, 'pink', 0.5)
          + ring(0, 0, 93, 5, 'yellow', 0.4)
          + ring(0, 0, 87, 6, 'teal', 0.4)
          + ring(0, 0, 107, 5, '#FFFFFF', 0.9)
          + ring(0, 0, 111, 3.5)
          + line('M-72,-36Q-54,-68 -18,-78', 11, '#FFFFFF')
          + dot(-79, -12, 6, '#FFFFFF')
          + line('M70,42Q60,58 44,68', 6, '#FFFFFF'))
weapon('ShieldBarrier', bubble(50), before=at(46, 44, bubble(13, 5)), shot=at(0, 0, bubble(30)), around=shield)

# Pillow Fort
pillow = piece('M-48,-30C-30,-24 30,-24 48,-30C56,-34 58,-26 52,-18C46,-6 46,6 52,18C58,26 56,34 48,30'
               'C30,24 -30,24 -48,30C-56,34 -58,26 -52,18C-46,6 -46,-6 -52,-18C-58,-26 -56,-34 -48,-30z',
               'red', shade=10,
               stripes=[('M-30,-40H-18V40H-30zM18,-40H30V40H18z', 'cream')])
weapon('DefensiveProtocol',
       pillow
       + line('M0,-26V26', 11)
       + line('M0,-26V26', 4, 'yellow')
       + piece('M0,0C-20,-16 -24,6 0,0C20,-16 24,6 0,0z', 'yellow', ink=5, rim=0, shade=0),
       -14, 1.06, shot=pillow,
       feather=piece('M-30,12C-20,-14 10,-24 32,-16C26,6 0,18 -30,12z', 'white', ink=5, shade=5)
               + line('M-34,14L16,-8', 3.5))

# Tea Break: a mug, and a picnic rug.
handle = line('M30,-8C58,-10 56,32 28,30', 20) + line('M30,-8C58,-10 56,32 28,30', 8, 'red')
mug = (piece('M-36,-22H30V30Q30,50 10,50H-16Q-36,50 -36,30z', 'red', shade=12,
             over=at(-3, 14, fill(star(0, 0, 17), '#FFFFFF')))
       + outlined(oval(-3, -22, 33, 9), 'wood', 6))
weapon('RepairZone',
       handle
       + at(10, -38,
            piece('M-6,30V-4C-16,-10 -18,-24 -10,-30V-16H10V-30C18,-24 16,-10 6,-4V30z', 'steel', ink=6, shade=4),
            24)
       + mug,
       0, 0.98, before=at(-20, -30, steam(0, 0, 0.8)), shot=handle + mug,
       rug=piece('M-100,-10H100L112,10H-112z', 'cream', shade=0,
                 over=''.join(fill(f'M{x},-12h22v12h-22zM{x + 22},0h22v12h-22z', 'red')
                              for x in range(-110, 110, 44))))

# Flour Sack
sack = (piece('M-30,-36C-16,-42 16,-42 30,-36L24,-24C44,-4 48,38 38,50C20,56 -20,56 -38,50C-48,38 -44,-4 -24,-24z',
              'cream', shade=12)
        + line('M-25,-25Q0,-18 25,-25', 7, 'wood')
        + at(0, 16,
             piece('M-3,18V-16H3V18z', 'wood', ink=0, rim=0, shade=0)
             + ''.join(at(0, y,
                          fill('M0,0C4,-12 14,-12 18,-14C18,-4 10,2 0,2zM0,0C-4,-12 -14,-12 -18,-14'
                               'C-18,-4 -10,2 0,2z',
                               'blue'))
                       for y in (-10, 0, 10))))
weapon('SmokeScreen', sack, 12, 0.98,
       before=''.join(dot(x, y, r, '#FFFFFF', ink=6) for x, y, r in ((34, -46, 14), (52, -34, 11), (48, -54, 9)))
              + ''.join(dot(x, y, r - 2, '#FFFFFF') for x, y, r in ((34, -46, 14), (52, -34, 11), (48, -54, 9))),
       shot=piece(oval(0, 0, 16), 'white', ink=6, shade=5),
       fall=sack)

# Fortune Cookie
cookie = (piece('M-50,22C-56,-20 -26,-44 2,-40C32,-42 56,-16 48,22C44,34 28,32 20,18C14,8 8,2 0,2C-8,2 -14,8 -20,20'
                'C-28,34 -46,34 -50,22z',
                'wood', shade=12)
          + line('M0,2C-4,-12 -2,-26 4,-36', 5, shade('wood'))
          + line('M-36,-6Q-32,-20 -20,-26', 6, rim('wood')))
weapon('LuckyShot',
       at(12, 26,
          piece('M-40,-9H40L34,0L40,9H-40z', 'cream', ink=6, shade=3, over=line('M-26,0H-6M2,0H22', 5, 'red')),
          -16)
       + cookie,
       -6, 1.02, shot=cookie)
