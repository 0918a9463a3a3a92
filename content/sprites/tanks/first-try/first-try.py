"""First Try: an open cardboard box with four flaps and much silver tape."""
from tank import *

card = COLORS['wood']


def tape(path):
    return cel(path, 'steel', ink=5, rim=2, shade=3)


def flap(path, hinge, crease):
    return cel(path, 'wood', ink=9, rim=4, shade=0, over=line(crease, 5, card.shade)), hinge


hull = 'M36,236L30,146Q30,136 40,135L404,126Q414,126 415,136L420,230Q420,240 410,240L46,246Q37,246 36,236z'
arrow = 'M262,158H284V192H300L273,220L246,192H262z'  # The arrow for "this side up", which points down here.

tank('first-try', 'wood', trunnion=(214, 84),
     belly=belly('M58,200H400V286Q230,298 58,286z'),
     hull=cel(hull, 'wood', shade=22, over=line('M30,180L430,172', 5, card.shade) + fill(arrow, INK, 0.75))
          + tape('M60,128L104,126L110,250L66,252z')
          + tape('M322,118L350,116L356,246L330,248z')
          + tape('M118,196L196,176L202,202L124,222z'),
     # The tower is a cardboard box. Its inside is visible between the flaps.
     tower=outlined('M66,22L94,-4L238,-10L258,14z', card.shade, 9)
           + cel('M66,22L258,14L252,142L76,146z', 'wood', shade=22,
                 over=fill('M104,72l14,-16l14,14h-8v20h-12v-20z', card.shade))
           + tape('M146,18L178,17L180,150L150,152z')
           + tape('M74,112L128,108L128,130L75,134z')
           + cel(oval(216, 96, 32), 'steel', ink=9)
           + line('M204,86L228,106M228,86L204,106', 7),
     barrel=cel('M210,52L330,46Q346,46 346,84T330,122L210,116z', 'cream', shade=20,
                over=line('M236,40L262,130M272,40L298,130M308,40L334,130', 6, shade('cream')))
            + cel(oval(334, 84, 17, 40), 'wood', ink=9, shade=10)
            + muzzle(335, 84, 25)
            + tape('M268,42L294,40L294,126L268,124z'),
     left=flap('M66,22L94,-4L26,-34L-8,-6z', (80, 9), 'M58,-2L30,-14'),
     right=flap('M258,14L238,-10L300,-52L330,-22z', (248, 2), 'M272,-8L300,-26'),
     back=flap('M94,-4L238,-10L250,-52L84,-44z', (166, -7), 'M138,-27L190,-29'),
     front=flap('M66,22L258,14L268,44L56,54z', (162, 18), 'M104,40L134,39'),
     # Four different wheels: the lid of a jar, a plate, a button and a cork.
     jar=outlined(cog(0, 0, 55, 20, 0.07), 'red', 10) + ring(0, 0, 36, 6, rim('red')) + dot(0, 0, 9, 'steel', ink=6),
     plate=dot(0, 0, 61, 'cream', ink=10)
           + ring(0, 0, 42, 7, 'blue')
           + line('M-18,-54L-4,-38L-14,-26', 4)
           + dot(0, 0, 9, 'steel', ink=6),
     button=dot(0, 0, 39, 'teal', ink=10)
            + ring(0, 0, 26, 5, rim('teal'))
            + dots([(-9, -9), (9, -9), (-9, 9), (9, 9)], 5.5),
     cork=dot(0, 0, 49, 'wood', ink=10)
          + ring(0, 0, 30, 5, card.shade)
          + dots([(-20, -14), (12, -24), (24, 10), (-8, 26), (-28, 12)], 4, card.shade)
          + dot(0, 0, 9, 'steel', ink=6))
