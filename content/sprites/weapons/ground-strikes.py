"""Weapons that strike from below the ground."""
from weapon import *

# Burst Pipe: a jet of water.
jet = piece('M-4,-4C-26,-30 -34,-60 -14,-56C-14,-70 8,-70 10,-58C28,-64 36,-40 18,-6z', 'blue', ink=6, shade=0,
            over=line('M2,-44V-10M-10,-40L-6,-14M14,-44L10,-14', 5, '#FFFFFF'))
weapon('GeyserStrike',
       at(28, 2, jet, 8)
       + line('M-56,38H-10Q28,38 28,4', 40)
       + line('M-56,38H-10Q28,38 28,4', 26, shade('steel'))
       + line('M-56,34H-10Q26,34 26,4', 14, 'steel')
       + piece(box(8, -8, 40, 18, 6), 'red', ink=6, shade=5)
       + piece(box(-40, 18, 18, 40, 6), 'red', ink=6, shade=6),
       0,
       shot=piece('M-44,-8H14C18,-20 34,-22 44,-12H26V12H44C34,22 18,20 14,8H-44Q-54,0 -44,-8z', 'steel', ink=6,
                  shade=5),
       jet=at(0, 40, jet, 0, 1.3),
       pipe=piece(box(-24, -40, 48, 90, 6), 'steel', shade=0, aside=-12)
            + piece(box(-32, -50, 64, 20, 7), 'red', ink=6, shade=6))

# Corkscrews
worm = 'M-6,-14C20,-10 20,2 -2,2C-22,4 -20,16 4,16C24,18 18,30 0,30C-14,32 -12,42 4,46L0,62'
corkscrew = (piece(box(-38, -50, 76, 24, 12), 'wood', shade=7)
             + line('M0,-30V-14', 16)
             + line('M0,-30V-14', 6, 'steel')
             + line(worm, 16)
             + line(worm, 6, 'steel'))
weapon('AugerStrike', corkscrew, 34, 0.98,
       before=at(-32, 42, piece('M-13,-14H13L16,14H-16z', 'wood', ink=6, shade=5), 34),
       shot=piece('M-14,-20H14L18,20H-18z', 'wood', shade=6),
       screw=at(0, 0, corkscrew, 180))

# Hungry Forks: a fork.
fork = ('M-26,-58V-28C-26,-8 -12,-6 -8,-2V50Q0,60 8,50V-2C12,-6 26,-8 26,-28V-58Q20,-64 14,-58V-30H7V-58'
        'Q0,-64 -7,-58V-30H-14V-58Q-20,-64 -26,-58z')
weapon('Spikes',
       piece(fork, 'steel', shade=7) + piece(box(-9, 14, 18, 46, 8), 'red', ink=6, shade=5),
       146, 1.0,
       before=dot(50, 46, 11, 'green', ink=6) + dot(22, 62, 8, 'green', ink=6),
       shot=piece(oval(0, 0, 15), 'green', ink=6, shade=5),
       fork=piece(fork, 'steel', shade=7),
       chopsticks=piece('M-26,-60H-12L-2,56Q-8,62 -14,56z', 'red', ink=6, shade=5)
                  + piece('M26,-60H12L2,56Q8,62 14,56z', 'red', ink=6, shade=5),
       trident=piece('M-34,-60L-22,-34V-14H-7V-62L0,-74L7,-62V-14H22V-34L34,-60V-6Q32,4 20,4H7V54Q0,62 -7,54V4H-20'
                     'Q-32,4 -34,-6z',
                     'yellow', shade=7))

# Rabbit Holes
rabbit = (piece('M-20,-14C-34,-44 -26,-64 -16,-62C-4,-60 -4,-36 -4,-16z', 'wood', shade=5,
                over=fill('M-16,-20C-24,-42 -20,-54 -16,-52C-10,-50 -10,-34 -10,-20z', 'pink'))
          + piece('M8,-16C4,-36 6,-52 18,-54C34,-56 42,-42 40,-32C32,-42 26,-36 22,-14z', 'wood', shade=5)
          + piece('M-34,50V8C-34,-28 34,-28 34,8V50z', 'wood', shade=0)
          + fill('M-16,40C-16,24 16,24 16,40V50H-16z', 'cream')
          + eyes(0, 2, 28, 8, (1, 1))
          + piece(oval(0, 18, 7, 5), 'pink', ink=4, rim=0, shade=0)
          + outlined(box(-6, 24, 12, 12, 2), '#FFFFFF', 4))
weapon('AreaStrike',
       rabbit
       + piece('M-56,50C-50,34 -38,40 -32,46C-16,36 16,36 32,46C38,40 50,34 56,50Q0,64 -56,50z', 'green', ink=6,
               shade=5),
       0,
       shot=at(0, 0,
               piece('M-30,0C-30,-16 20,-14 46,0C20,14 -30,16 -30,0z', 'orange', shade=7)
               + leaf(-28, 0, 180, 0.8)
               + leaf(-28, 0, 150, 0.7)),
       rabbit=rabbit)

# Woodpecker
woodpecker = (piece('M-26,10L-48,56L-30,50L-14,24z', 'green', ink=6, shade=5)
              + piece('M-30,14C-34,-14 -14,-26 -4,-28C0,-50 34,-52 38,-28L38,-18C34,20 6,40 -14,34'
                      'C-26,32 -28,24 -30,14z',
                      'green', shade=8,
                      over=fill('M40,-24C30,10 14,30 -10,40L30,50z', 'cream'))
              + piece('M36,-30L68,-22L36,-12z', 'yellow', ink=6, shade=4)
              + piece('M-4,-30C-16,-40 -14,-56 -10,-58C0,-62 34,-56 36,-34C24,-42 10,-40 -4,-30z', 'red', ink=6,
                      shade=5)
              + eye(22, -24, 8, (2, 0))
              + piece('M-28,8C-22,-10 0,-8 4,6C0,20 -18,26 -26,22z', 'green', ink=6, shade=5))
weapon('Jackhammer', woodpecker, 0, 0.98, before=line('M62,2L70,10M56,10L58,20', 6, 'wood'), shot=at(0, 0, woodpecker, 12))

# Popcorn Pot
def corn(x, y, size=1.0, turn=0):
    return at(x, y,
              ''.join(dot(a, b, 13, '#FFFFFF', ink=6) for a, b in ((-10, -5), (9, -8), (0, 8), (13, 6)))
              + ''.join(dot(a, b, 11, '#FFFFFF') for a, b in ((-10, -5), (9, -8), (0, 8), (13, 6)))
              + dot(2, 0, 7, 'yellow')
              + line('M-14,4Q-6,10 0,12M6,14Q14,14 18,8', 4, shade('cream')),
              turn, size)


weapon('Vulcano',
       corn(-24, -22, 0.9)
       + corn(20, -24, 0.9, 40)
       + corn(-2, -34, 0.95, 80)
       + piece('M-44,-8H44L38,42Q36,50 26,50H-26Q-36,50 -38,42z', 'teal', shade=12,
               over=fill('M-50,8H50V20H-50z', 'yellow'))
       + line('M-44,4H-58M44,4H58', 14)
       + at(4, -52,
            piece('M-38,6C-36,-16 36,-16 38,6z', 'teal', ink=6, shade=4) + dot(0, -14, 7, 'yellow', ink=5),
            14),
       0,
       shot=piece('M0,-16C14,-10 14,12 0,16C-14,12 -14,-10 0,-16z', 'yellow', ink=6, shade=5),
       corn=corn(0, 0, 1.2),
       pot=piece('M-44,-18H44L38,32Q36,40 26,40H-26Q-36,40 -38,32z', 'teal', shade=12,
                 over=fill('M-50,-2H50V10H-50z', 'yellow')))

# School Volcano
weapon('AcidVolcano',
       piece('M-54,50L-16,-26H18L56,50z', 'wood', shade=14,
             over=line('M-30,20L-20,12L-12,22M16,28L26,18L34,30', 5, shade('wood')))
       + piece('M-26,-24C-40,-36 -22,-52 -10,-46C-8,-62 20,-62 20,-46C36,-48 38,-28 24,-24C28,-8 20,10 14,8'
               'C6,8 10,-8 4,-8C-2,-6 0,24 -8,22C-18,22 -10,-6 -16,-8C-20,-6 -26,-10 -26,-24z',
               'green', ink=6, shade=8)
       + dot(-4, -40, 4, rim('green'))
       + piece('M-46,36L-14,34L-14,48L-44,50z', 'red', ink=5, shade=3)
       + line('M-38,42H-22', 3.5, '#FFFFFF'),
       0,
       shot=piece(box(-28, -24, 56, 48, 5), 'wood', shade=8, over=line('M0,-30V30M-34,0H34', 9, 'red'))
            + piece('M0,-24C-30,-22 -28,-44 -14,-42C-4,-40 0,-30 0,-24C0,-30 4,-40 14,-42C28,-44 30,-22 0,-24z',
                    'red', ink=5, shade=4),
       foam=piece('M-24,10C-34,-10 -10,-26 0,-16C12,-28 34,-8 24,10C16,24 -16,24 -24,10z', 'green', ink=6, shade=7))

# Garden Gnomes
gnome = (piece('M-34,54V20C-34,0 34,0 34,20V54z', 'blue', shade=8)
         + piece('M-28,-12C-36,30 -10,42 0,44C10,42 36,30 28,-12z', 'white', shade=10)
         + piece('M-22,-20C-24,4 24,4 22,-20z', '#FFD3B0', ink=6, rim=0, shade=0)
         + dots([(-9, -12), (9, -12)], 3.5)
         + piece(oval(0, -4, 8, 6), '#FF9E8A', ink=5, rim=0, shade=0)
         + piece('M-32,-16C-24,-34 -12,-52 8,-64C8,-50 20,-34 32,-16C12,-24 -12,-24 -32,-16z', 'red', shade=7)
         + line('M-24,36H24', 18)
         + line('M-24,36H24', 7, 'blue'))
weapon('Graves', gnome, -6, 0.96,
       shot=piece('M-30,16C-22,-8 -10,-22 12,-34C12,-18 22,-2 30,16C12,8 -12,8 -30,16z', 'red', shade=7),
       gnome=gnome)

# Loud Twins: a speaker.
speaker = (piece(box(-36, -56, 72, 110, 8), 'wood', shade=10)
           + dot(0, -30, 14, 'rubber', ink=6)
           + dot(0, -30, 5, 'yellow')
           + dot(0, 18, 27, 'rubber', ink=7)
           + ring(0, 18, 18, 5, rim('rubber'))
           + dot(0, 18, 9, 'yellow', ink=5))
weapon('Subwoofer', at(0, 0, speaker, scale=0.9), -8, 1.0,
       before=line('M46,-30Q58,-14 48,4M-50,-20Q-60,-4 -48,12', 8, 'purple'),
       shot=piece(box(-40, -26, 80, 52, 7), 'purple', shade=6)
            + outlined(box(-28, -16, 56, 22, 5), 'cream', 5)
            + dots([(-14, -5), (14, -5)], 6),
       speaker=speaker)

# Tennis Match: a racket.
racket = (line('M0,14V52', 22)
          + line('M0,20V50', 9, 'red')
          + dot(0, -20, 34, '#E3F7FF', ink=20)
          + line('M-24,-36H24M-28,-20H28M-24,-4H24M-12,-46V8M12,-46V8', 3, shade('steel'))
          + ring(0, -20, 34, 8, 'green'))
tennis = piece(oval(0, 0, 22), 'yellow', shade=6, over=line('M-22,-10Q-4,0 -14,24M22,-12Q2,-6 10,-26', 4, '#FFFFFF'))
weapon('Zapper', at(-10, 6, racket, 28, 0.98), 0,
       before=at(38, -34, tennis, scale=0.85) + line('M54,-14L64,-4M44,-8L48,4', 6, 'yellow'),
       shot=tennis, racket=racket)

# Trapdoors
weapon('Sinkhole',
       piece('M-52,20H52L40,52H-40z', 'rubber', shade=0, rim=0, over=fill('M-52,20H52L46,36H-46z', INK))
       + piece('M-46,18L-34,-46H34L46,18z', 'wood', shade=8,
               over=line('M-12,-50L-16,24M12,-50L16,24', 5, shade('wood'))
                    + fill('M-50,-32H50V-22H-50zM-50,-2H50V8H-50z', 'steel'))
       + ring(0, -12, 12, 13)
       + ring(0, -12, 12, 5, 'yellow'),
       0,
       shot=dot(-26, 0, 16, '#FFE7C4', ink=7)
            + line('M-10,0H38M24,0V16M36,0V12', 15)
            + ring(-26, 0, 16, 7, 'yellow')
            + line('M-10,0H38M24,0V16M36,0V12', 6, 'yellow'),
       door=piece(box(-60, -9, 120, 18, 5), 'wood', ink=7, shade=4))

# Big Zipper
def tape(side):
    teeth = ''.join(at(*place, outlined(box(-9, -4, 18, 8, 2), 'steel', 4), turn) for place, turn in
                    (((4, 52), 0), ((4, 40), 0), ((7, -8), 24), ((13, -20), 28), ((20, -32), 32), ((27, -44), 34)))
    return at(0, 0,
              piece('M8,58H42V30C42,0 60,-30 66,-52L36,-58C30,-34 12,-12 8,4z', 'pink', ink=6, shade=0,
                    aside=-8 * side)
              + teeth,
              flip=side < 0)


zip_slider = piece('M-24,-12H24L17,20H-17z', 'yellow', shade=7)
weapon('LandExploder',
       tape(-1)
       + tape(1)
       + at(0, 8, zip_slider)
       + piece('M-9,20H9L13,54H-13z', 'yellow', ink=6, shade=5)
       + fill(oval(0, 42, 5, 6), INK),
       14, 0.92,
       shot=at(0, -24, zip_slider) + piece('M-9,-12H9L13,28H-13z', 'yellow', ink=6, shade=5),
       tooth=piece('M-14,40V-10L0,-34L14,-10V40z', 'steel', shade=0, aside=-6))

# Rock Candy
def crystal(x, y, turn, color, size=1.0):
    return at(x, y,
              piece('M-15,10V-26L0,-46L15,-26V10z', color, ink=6, rim=0, shade=0,
                    over=fill('M-20,-60H-4V20H-20z', rim(color)) + fill('M6,-60H20V20H6z', shade(color))),
              turn, size)


weapon('CrystalShot',
       line('M0,10V58', 18)
       + line('M0,10V56', 7, 'cream')
       + crystal(-16, 10, -54, 'teal', 0.9)
       + crystal(16, 10, 54, 'teal', 0.9)
       + crystal(-10, 0, -26, 'pink')
       + crystal(10, 0, 26, 'pink')
       + crystal(0, 6, 0, 'teal', 1.15),
       22,
       shot=line('M-50,0H10', 16) + line('M-50,0H10', 6, 'cream') + crystal(4, 0, 90, 'pink', 1.1),
       crystal=crystal(0, 0, 0, 'pink', 2.2), crystal2=crystal(0, 0, 0, 'teal', 2.2))

# The Dentist: a drill.
weapon('Drill',
       line('M-62,34C-56,10 -44,4 -34,2', 17)
       + line('M-62,34C-56,10 -44,4 -34,2', 6, 'teal')
       + piece('M-38,-14H14L26,-8V10L14,16H-38Q-46,0 -38,-14z', 'teal', shade=8,
               over=line('M-22,-20V20M-8,-20V20', 5, rim('teal')))
       + piece('M26,-8H36V10H26z', 'steel', ink=6, shade=3)
       + piece('M36,-8L64,1L36,10z', 'steel', ink=6, shade=0, over=line('M42,-10L46,12M50,-8L53,10', 3.5)),
       UP,
       before=line('M50,-62L58,-70M62,-44L74,-46', 6, 'yellow'))

# Dominoes
def domino(pips):
    return piece(box(-29, -55, 58, 110, 10), 'cream', shade=9, over=line('M-40,0H40', 5)) + dots(pips, 6)


sixes = [(x, y + z) for x in (-13, 13) for y in (-14, 0, 14) for z in (-28, 28)]
weapon('EarthTomb', domino(sixes), -24, 0.98,
       before=line('M-56,30Q-54,48 -38,54M56,-30Q54,-48 38,-54', 7, 'red'),
       shot=dot(0, 0, 13),
       stone=domino([(-13, -40), (13, -16), (0, 28)]),
       giant=at(0, 0, domino(sixes), 90, 1.3))

# Pizza Delivery: a pizza, and a slice of it.
slice_ = (piece('M-46,-30Q0,-56 46,-30L4,54z', 'yellow', shade=0,
                over=dot(-12, -12, 10, 'red', ink=4)
                     + dot(16, -18, 9, 'red', ink=4)
                     + dot(4, 14, 9, 'red', ink=4)
                     + line('M-28,-22l6,6M28,-4l-6,4M-2,-32h6', 4, 'leaf'))
          + piece('M-50,-28Q0,-62 50,-28Q52,-38 44,-42Q0,-66 -44,-42Q-52,-38 -50,-28z', 'wood', ink=6, shade=4))
weapon('Sunrise',
       slice_ + piece('M-16,12C-14,36 -20,44 -16,52C-10,58 -6,48 -8,28z', 'yellow', ink=5, shade=0),
       16, 0.98,
       shot=piece(oval(0, 0, 56, 14), 'wood', shade=4),
       slice=slice_)

# Flying Grill
grill = (line('M-24,14L-36,56M24,14L36,56M0,16V56', 9)
         + piece('M-46,-8H46C46,24 24,30 0,30C-24,30 -46,24 -46,-8z', 'red', shade=10)
         + line('M-46,-10H46', 14)
         + line('M-40,-10H40', 5, 'steel', dash='7 5'))
weapon('FlamePillar',
       flame(-20, -12, 0.8) + flame(4, -12, 1.0) + flame(26, -12, 0.75) + grill,
       0, 0.94,
       before=line('M-52,-58H52', 16) + line('M-52,-58H-6M6,-58H52', 6, 'steel') + dot(0, -58, 8, 'orange', ink=5),
       shot=piece(box(-38, -13, 76, 26, 13), 'red', shade=7,
                  over=line('M-20,-20L-8,20M4,-20L16,20', 4, shade('red'))),
       grill=flame(-20, -12, 0.8)
             + flame(4, -12, 1.0)
             + flame(26, -12, 0.75)
             + grill
             + line('M0,-40V-60M-52,-62H52', 8))

# Steam Organ: pipes.
def organ_pipe(x, top, width=24):
    return (piece(f'M{x - width / 2},50V{top}H{x + width / 2}V50z', 'steel', ink=6, rim=4, shade=0, aside=-7)
            + fill(f'M{x - 7},22Q{x},10 {x + 7},22z', INK))


weapon('Equalizer',
       organ_pipe(-32, -14)
       + organ_pipe(0, -40)
       + organ_pipe(32, -26)
       + piece(box(-54, 34, 108, 22, 7), 'red', shade=6)
       + dot(0, -56, 10, '#FFFFFF', ink=6)
       + dot(14, -60, 8, '#FFFFFF', ink=6),
       shot=piece('M-44,-10H16V-20H44V10H-10L-16,20H-44z', 'steel', shade=7)
       + dot(-28, 5, 6),
       pipe=piece('M-22,16V-94H22V16z', 'steel', shade=0, aside=-10)
       + fill('M-12,-28Q0,-52 12,-28z', INK)
       + piece(box(-28, -110, 56, 18, 6), 'red', ink=6, shade=5))

# Wrong Door: a whirl behind a door.
def swirl(start):
    outer = [around(0, 0, 46 - i * 3.1, start + i * 17) for i in range(15)]
    inner = [around(0, 0, 46 - i * 3.1, start + i * 17 + 35 * (1 - i / 15)) for i in range(15)]
    return polygon(*outer, *inner[::-1])


portal = at(0, 0,
            piece('M4,-58C22,-60 30,-50 40,-40C54,-30 56,-14 56,2C60,20 50,32 42,42C30,56 16,58 0,56'
                  'C-16,60 -30,50 -40,40C-54,30 -56,14 -56,-2C-58,-18 -48,-32 -40,-42C-28,-54 -14,-56 4,-58z',
                  'purple', rim=4)
            + dot(0, 0, 43, '#3B1C86', ink=6)
            + ''.join(fill(swirl(90 * i), rim('teal') if i % 2 else 'blue') for i in range(4))
            + dot(0, 0, 9, '#FFFFFF'),
            18, (0.86, 1))
weapon('Portal', portal,
       before=sparkle(-44, -44, 11, rim('teal'), 5) + sparkle(46, 42, 9, rim('yellow'), 5),
       shot=line('M-34,-12V12', 17)
            + line('M-34,0H34', 19)
            + line('M-34,-12V12', 6, 'yellow')
            + line('M-34,0H34', 8, 'yellow')
            + dot(36, 0, 13, 'yellow', ink=6),
       swirl=portal,
       door=piece(box(-44, -56, 88, 112, 6), 'cream', shade=5)
            + piece(box(-32, -44, 64, 100, 3), '#3B1C86', ink=6, rim=0, shade=0,
                    over=at(0, 4,
                            ''.join(fill(swirl(90 * i), rim('teal') if i % 2 else 'blue') for i in range(4))
                            + dot(0, 0, 9, '#FFFFFF'),
                            0, 1.2))
            + piece('M32,-44L74,-58V70L32,56z', 'purple', ink=6, shade=6,
                    over=line('M42,-30L64,-37V-4L42,0zM42,16L64,14V46L42,40z', 5, shade('purple')))
            + dot(66, 6, 6, 'yellow', ink=5))
