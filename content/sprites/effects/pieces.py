"""The pieces of which explosions, trails and dust consist. Each piece is drawn in several materials, and effects name
it with its material, such as puff-cream. All are small or only seen for a moment, so some have a lower resolution."""
from kit import *


def pieces(name, colors, draw, size, density=1.0):
    for color in colors.split():
        save(f'{name}-{color}', draw(color), area=(-size, -size, 2 * size, 2 * size), pivot=(0, 0), density=density)


def mix(a, b):
    """The colour halfway between two others."""
    return '#' + ''.join(f'{(int(a[i:i + 2], 16) + int(b[i:i + 2], 16)) // 2:02X}' for i in (1, 3, 5))


ALL = 'orange yellow red pink purple blue teal green cream steel wood'

# ---------- explosions ----------

LUMPS = [(84, 3, 53), (77, 48, 43), (34, 78, 39), (-8, 94, 54), (-50, 68, 52), (-79, 21, 41),
         (-80, -31, 42), (-49, -72, 53), (-3, -93, 48), (33, -87, 54), (78, -38, 53)]


def ball(color):
    """A ball of fire made of round lumps, brighter inside."""
    glow = 'yellow' if color == 'orange' else color
    layers = [(1, 0, INK), (1, 10, shade(color)), (0.94, 16, lit(color)),
              (0.66, 14, lit(glow) if glow != color else mix(lit(color), rim(color))), (0.48, 6, rim(glow)), (0.27, 2, '#FFFFFF')]
    return ''.join(dot(0, 0, 100 * far, tone)
                   + ''.join(dot(x * far, y * far, r * (far + 0.1 if far < 0.9 else 1) - cut, tone) for x, y, r in LUMPS)
                   for far, cut, tone in layers)


pieces('ball', ALL, ball, 160, 0.55)

LONG = [214, 96, 177, 104, 196, 104, 164, 104, 215, 104, 172, 104, 196, 104, 165, 104, 214, 104]
pieces('spikes', ALL,
       lambda color: outlined(polygon(*(around(0, 0, far, i * 20 + 3 * (i % 5)) for i, far in enumerate(LONG))),
                              color, 10),
       225, 0.45)
pieces('square', 'orange',
       lambda color: cel(box(-120, -104, 240, 208, 34), color, rim=12, shade=22,
                         over=fill(box(-70, -58, 140, 110, 22), 'yellow')
                              + fill(box(-36, -28, 72, 54, 14), '#FFFFFF')),
       150, 0.7)
save('flash', dot(0, 0, 150, '#FFFFFF'), area=(-150, -150, 300, 300), density=0.4)
# Light without an edge, for flashes that fill much of the screen.
light = new_id()
save('glare',
     f'<defs><radialGradient id="{light}"><stop stop-color="#FFFFFF"/><stop offset=".3" stop-color="#FFFFFF" stop-opacity=".85"/>'
     f'<stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient></defs>'
     f'<circle r="300" fill="url(#{light})"/>',
     area=(-300, -300, 600, 600), density=0.25)
save('shine',
     dot(0, 0, 300, '#FFF8C4', opacity=0.3) + dot(0, 0, 190, '#FFF8C4', opacity=0.4),
     area=(-300, -300, 600, 600), density=0.3)
pieces('wave', 'cream blue pink purple yellow green teal red',
       lambda color: ring(0, 0, 130, 30) + ring(0, 0, 130, 14, rim(color)),
       150, 0.55)
pieces('hoop', 'cream yellow pink blue green', lambda color: ring(0, 0, 40, 20) + ring(0, 0, 40, 9, color), 54)

# ---------- clouds and liquids ----------

PUFF = 'M-46,18C-60,-8 -38,-30 -22,-28C-16,-52 24,-50 28,-26C50,-26 58,4 42,18C34,40 6,38 0,28C-12,42 -38,38 -46,18z'
pieces('puff', ALL + ' rubber leaf', lambda color: cel(PUFF, color, ink=7, rim=4, shade=10), 64)
pieces('dust', 'cream orange wood green',
       lambda color: cel('M-58,-4C-52,-32 -12,-38 2,-18C20,-36 56,-28 58,-4C84,-12 102,12 84,26'
                         'C72,42 40,42 28,30C14,44 -16,44 -28,32C-42,44 -76,42 -82,24C-98,12 -84,-12 -58,-4z',
                         color, ink=7, rim=4, shade=9),
       104, 0.8)
pieces('drop', 'blue green yellow pink red teal cream orange wood',
       lambda color: cel('M34,0C20,16 2,18 -12,16A17,17 0 0 1 -12,-16C2,-18 20,-16 34,0z', color, ink=6, rim=3,
                         shade=5),
       42)
pieces('blob', 'blue green yellow pink red teal cream wood',
       lambda color: cel('M-34,4C-40,-16 -22,-32 -6,-26C8,-40 36,-26 32,-6C44,8 28,30 10,26C-4,38 -32,28 -34,4z',
                         color, ink=6, rim=4, shade=9),
       46)
pieces('bubble', 'teal green blue pink yellow cream',
       lambda color: dot(0, 0, 36, rim(color), opacity=0.45) + ring(0, 0, 36, 5) + line('M-22,-8A23,23 0 0 1 -4,-23',
                                                                                        7,
                                                                                        '#FFFFFF') + dot(15, 15, 5, '#FFFFFF'),
       42)
pieces('flame', 'orange red pink',
       lambda color: cel('M0,-62C6,-38 34,-26 32,8C30,34 14,46 0,46C-16,46 -32,32 -30,8C-29,-6 -18,-10 -18,-26'
                         'C-8,-22 0,-38 0,-62z',
                         color, ink=7, rim=3, shade=0,
                         over=fill('M2,-14C6,0 18,4 16,22C14,36 8,40 0,40C-10,40 -16,32 -14,20C-12,10 0,4 2,-14z',
                                   'yellow' if color in ('orange', 'red') else rim(color))),
       68, 0.8)

# ---------- splinters ----------

pieces('clod', 'orange wood rock green purple teal steel',
       lambda color: cel('M22,0L13,13L-5,19L-18,8L-16,-8L-4,-17L13,-13z', color, ink=6, rim=3, shade=6),
       28)
pieces('chip', 'orange yellow red pink purple blue teal cream steel wood rubber leaf',
       lambda color: cel('M15,-2L6,10L-9,9L-14,-4L-3,-11L8,-11z', color, ink=5, rim=2, shade=4),
       20)
pieces('shard', 'blue cream teal pink steel yellow green wood',
       lambda color: cel('M30,-4L-4,16L-24,2L-10,-14z', color, ink=5, rim=4, shade=4),
       34)
pieces('splinter', 'wood yellow', lambda color: cel('M44,-2L-20,10L-42,3L-22,-9z', color, ink=5, rim=3, shade=3), 48)
pieces('scrap', 'cream red blue yellow green pink teal',
       lambda color: cel('M-20,-10L16,-14L20,9L-15,14z', color, ink=5, rim=3, shade=4),
       26)
pieces('star', 'yellow pink teal blue red cream', lambda color: cel(star(0, 2, 32), color, ink=6, rim=3, shade=5), 40)
pieces('spark', 'yellow cream blue pink green',
       lambda color: sparkle(0, 0, 36, rim(color) if color != 'yellow' else lit(color), 5),
       42)
pieces('streak', 'cream yellow blue pink red', lambda color: fill('M60,0Q0,9 -60,0Q0,-9 60,0z', rim(color), 0.9), 62, 0.7)
pieces('petal', 'pink yellow purple cream orange',
       lambda color: cel('M26,0C14,16 -14,16 -24,0C-14,-16 14,-16 26,0z', color, ink=5, rim=3, shade=4),
       32)

# ---------- pieces for single weapons and effects ----------

def small(name, body, size, density=1.0):
    save(name, body, area=(-size, -size, 2 * size, 2 * size), pivot=(0, 0), density=density)


small('lid',
      cel(oval(0, 0, 38), 'steel', ink=7, rim=4, shade=8)
      + ring(0, 0, 24, 5, shade('steel'))
      + ring(0, 0, 12, 4, shade('steel')),
      46)
small('dinner-plate', cel(oval(0, 0, 46), 'cream', ink=7, rim=3, shade=6) + ring(0, 0, 29, 5, 'red'), 54)
small('hubcap',
      cel(oval(0, 0, 40), 'steel', ink=7, rim=4, shade=8)
      + fill(star(0, 0, 26, 0.42), shade('steel'))
      + dot(0, 0, 8, 'yellow', ink=4),
      48)
small('cork',
      cel('M-16,-22H16L20,22H-20z', 'wood', ink=6, rim=3, shade=7)
      + dots([(-6, -6), (7, 4), (-4, 12)], 2.5, shade('wood')),
      32)
small('book-page',
      cel('M-26,-32L22,-36L27,32L-22,36z', 'cream', ink=5, rim=3, shade=5)
      + line('M-14,-18L14,-20M-13,-4L15,-6M-12,10L8,8', 4, shade('blue')),
      44)
small('sock',
      cel('M-16,-38H14V4L34,22C42,34 28,44 16,38L-14,18z', 'purple', ink=6, rim=3, shade=6,
          over=fill('M-20,-26H20V-16H-20zM-20,-6H20V4H-20z', 'cream')),
      50)
small('shirt',
      cel('M-18,-34Q0,-22 18,-34L44,-14L32,6L22,0V36H-22V0L-32,6L-44,-14z', 'teal', ink=6, rim=3, shade=7,
          over=fill('M-30,8H30V18H-30z', 'cream')),
      52)
small('noodle',
      line('M-40,6C-24,-22 -12,26 4,0S28,-20 40,4', 17) + line('M-40,6C-24,-22 -12,26 4,0S28,-20 40,4', 8, 'yellow'),
      52)
small('peel', cel('M-34,10C-24,-26 24,-28 36,6C20,-10 -14,-8 -34,10z', 'purple', ink=5, rim=3, shade=3), 40)
small('note',
      cel(oval(-14, 24, 13, 10), 'rubber', ink=5, rim=2, shade=3)
      + line('M-2,22V-30L22,-18', 13)
      + line('M-2,22V-30L22,-18', 5, 'purple'),
      42)
small('flake',
      line('M0,-32V32M-28,-16L28,16M-28,16L28,-16M-9,-26L0,-17L9,-26M-9,26L0,17L9,26', 13)
      + line('M0,-32V32M-28,-16L28,16M-28,16L28,-16M-9,-26L0,-17L9,-26M-9,26L0,17L9,26', 6, '#FFFFFF'),
      42)
small('daisy',
      ''.join(dot(*around(0, 0, 20, 60 * i), 13, '#FFFFFF', ink=5) for i in range(6))
      + dot(0, 0, 12, 'yellow', ink=4),
      42)
small('zzz',
      line('M-22,-18H10L-22,20H12M22,-34H38L22,-14H38', 15)
      + line('M-22,-18H10L-22,20H12M22,-34H38L22,-14H38', 7, '#FFFFFF'),
      50)
small('tooth',
      cel('M-18,-22C-6,-30 6,-30 18,-22C24,-4 16,10 12,28L0,8L-12,28C-16,10 -24,-4 -18,-22z', 'white', ink=5, rim=0,
          shade=4),
      34)
small('halo', ring(0, 0, 60, 26, '#FFF8C4', 0.5) + ring(0, 0, 60, 10, '#FFFFFF', 0.9), 78, 0.6)
small('here', cel('M-20,-58H20V-6H52L0,54L-52,-6H-20z', 'yellow', ink=9, rim=5, shade=9), 66)
# Rubble on the edges of craters. Without it, craters that reach the lowest depth would have a straight floor. It is as
# bright as embers, because both get darker in the battle.
for name, path in (('rubble-1', 'M-46,2Q-48,-14 -28,-17Q-18,-40 4,-34Q26,-34 32,-15Q48,-12 46,2Q36,14 0,12Q-36,14 -46,2z'),
                   ('rubble-2', 'M-34,0Q-36,-14 -20,-22Q2,-38 20,-21Q36,-14 34,0Q26,13 0,12Q-26,13 -34,0z')):
    save(name, cel(path, Tones('#FF9E7A', '#C8485C', '#9A3050'), ink=5, rim=5, shade=12), (-60, -44, 120, 60), (0, 0))
small('ember', fill(oval(0, 0, 13), 'orange') + fill(oval(0, 0, 7), 'yellow'), 16)
small('wisp', fill('M-6,60C-24,34 14,20 0,-6C-10,-28 8,-44 22,-52C14,-36 24,-26 24,-6C24,22 -2,34 12,60z', '#FFF3DC'), 64)
small('beam',
      fill('M-280,-22H280Q300,-22 300,0T280,22H-280Q-300,22 -300,0T-280,-22z', '#FFFFFF', 0.45)
      + fill('M-284,-10H284Q294,-10 294,0T284,10H-284Q-294,10 -294,0T-284,-10z', '#FFFFFF'),
      300, 0.4)
# The Laser Pointer's beam. It is so long that a round end, stretched with it, would look like a gap at the barrel.
small('laser', fill('M-300,-22H300V22H-300z', '#FFFFFF', 0.45) + fill('M-300,-10H300V10H-300z', '#FFFFFF'), 300, 0.4)
small('stripe', fill('M-300,-12H288Q300,-12 300,0T288,12H-300z', '#FFFFFF'), 300, 0.4)  # Of the rainbow.


def bend(end):
    """The curve from the narrow start of the rainbow to its full height."""
    return f'C70,0 90,{end} 160,{end}'


save('rainbow-start',
     ''.join(fill(f'M0,0{bend(top)}V{top + 20}C90,{top + 20} 70,0 0,0z', color)
             for top, color in zip(range(-60, 60, 20), ('red', 'orange', '#FFD84A', 'green', 'blue', 'purple'))),
     (0, -60, 160, 120), pivot=(0, 0), density=0.6)

save('toadstool',
     at(0, 0, cel('M-50,10C-40,60 -56,120 -80,160H80C56,120 40,60 50,10z', 'cream', ink=11, shade=22))
     + cel('M-190,20C-200,-90 -90,-160 0,-160C90,-160 200,-90 190,20C130,50 60,34 0,34C-60,34 -130,50 -190,20z',
           'red', ink=11, rim=12, shade=26,
           over=dot(-96, -50, 32, 'cream')
                + dot(6, -96, 38, 'cream')
                + dot(104, -40, 28, 'cream')
                + dot(30, -14, 18, 'cream')),
     area=(-206, -176, 412, 350), pivot=(0, 0), density=0.6)

save('ice-sheet',
     cel('M-104,2C-96,-14 -60,-10 -30,-14C0,-18 40,-10 70,-14C92,-14 106,-6 104,4C70,18 40,8 10,16'
         'C-30,22 -80,18 -104,2z',
         '#B9E8FF', ink=6)
     + line('M-78,-2Q-40,-8 -10,-4M20,-6Q50,-8 72,-3', 5, '#FFFFFF'),
     area=(-112, -24, 224, 50), pivot=(0, 0))
save('foam',
     cel('M-104,12C-110,-8 -84,-16 -72,-8C-64,-26 -36,-24 -30,-10C-16,-30 16,-28 20,-10C34,-26 60,-20 62,-8'
         'C84,-18 108,-4 102,12z',
         'green', ink=6, rim=4, shade=7),
     area=(-112, -34, 224, 54), pivot=(0, 0))
