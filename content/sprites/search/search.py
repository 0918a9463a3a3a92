"""The search for an online opponent: a small planet that turns below the tank, and the night sky around it."""
import random

from kit import *

RADIUS = 240

# Plants and props from all grounds: the name, the place around the planet in degrees, and the size.
GROWTH = (('umbrella-tree', 28, 0.44), ('grass-tuft', 47, 0.7), ('signpost', 66, 0.42), ('sandcastle', 92, 0.42),
          ('palm', 122, 0.4), ('ice-stand', 152, 0.42), ('grass-tuft', 174, 0.7), ('golden-tree', 196, 0.42),
          ('noodle-cart', 226, 0.42), ('tyre-stack', 256, 0.4), ('buoy', 280, 0.42), ('barrels', 306, 0.4),
          ('cactus', 334, 0.5))


def soil():
    """The lower edge of the grass around the planet, which waves in and out."""
    chance = random.Random(4)
    steps = 26
    path = ''
    for i in range(steps):
        start, middle, end = (360 * (i + share) / steps for share in (0, 0.5, 1))
        depth = RADIUS - chance.choice((34, 44, 54)) - 14
        path = path or 'M{:.0f},{:.0f}'.format(*around(0, 0, RADIUS - 24, start))
        path += 'C' + ' '.join('{:.0f},{:.0f}'.format(*place) for place in (
            around(0, 0, depth, middle - 2), around(0, 0, depth, middle + 2), around(0, 0, RADIUS - 24, end)))
    return path + 'z'


def pebbles():
    for i in range(15):
        far = 62 + i * 8.2
        color = '#F28A5A' if far < 122 else '#D25E38' if i % 2 else '#FFB066'
        yield at(*around(0, 0, far, i * 137.5), fill(oval(0, 0, 9 + i % 4 * 2, 7 + i % 3 * 2), color), i * 137.5)


# The planet with everything on it. Its soil has no shade, because the shade would turn with the planet.
things = ''.join(at(0, 0, place(name, 0, 7 - RADIUS, scale=size), turn) for name, turn, size in GROWTH)
save('search-planet', things + dot(0, 0, RADIUS, 'leaf', ink=11) + outlined(soil(), '#A93A3C')
     + dot(0, 0, 182, '#F58F3C') + dot(0, 0, 122, '#E0604A') + dot(0, 0, 64, '#C2305F') + ''.join(pebbles())
     + ring(0, 0, RADIUS - 11, 7, rim('leaf')), (-440, -440, 880, 880), (0, 0))

# The mug in the middle of the planet. It gets empty while the player waits.
save('search-mug',
     line('M42,-12h10a16,18 0 0 1 0,38h-14', 12)
     + cel('M-48,-32H48V14Q48,46 20,46H-20Q-48,46 -48,14z', 'cream', ink=10, rim=0, shade=12),
     (-60, -44, 136, 100), (0, 0))
save('search-tea',
     fill('M-42,-27H42V14Q42,41 18,41H-18Q-42,41 -42,14z', 'wood') + fill('M-42,-27H42V-18H-42z', '#B5673F'),
     (-42, -27, 84, 68), (0, 0))
save('search-steam',
     ''.join(line(f'M{x},{y}q-10,-14 0,-28t0,-28', 7, '#FFFFFF', opacity=0.8)
             for x, y in ((-22, 0), (0, -12), (22, 3))),
     (-44, -76, 80, 84), (0, 4))

# A moon like a biscuit with two bites.
moon = new_id()
bites = dot(72, -66, 39, '#000000') + dot(97, -18, 22, '#000000')
crumbs = dots([(-46, -28), (9, 5), (-28, 41), (37, 51), (-5, -55), (-64, 14)], 8, '#E8B877')
save('search-moon', dot(0, 0, 156, '#FFFFFF', opacity=0.07) + dot(0, 0, 121, '#FFFFFF', opacity=0.09)
     + f'<mask id="{moon}"><path d="{box(-160, -160, 320, 320, 0)}" fill="#FFFFFF"/>{bites}</mask>'
     + f'<g mask="url(#{moon})">{dot(0, 0, 92, "#FFE7B0")}{crumbs}</g>', (-160, -160, 320, 320), (0, 0))

chance = random.Random(12)
stars = [(chance.randint(8, 632), chance.randint(8, 532), chance.choice((2, 3, 3, 5))) for _ in range(22)]
save('search-stars', ''.join(dot(x, y, size, '#FFF8D8', opacity=0.75) for x, y, size in stars), (0, 0, 640, 540), repeats=True)

save('search-halo',
     dot(0, 0, 430, '#FFFFFF', opacity=0.06) + dot(0, 0, 360, '#FFFFFF', opacity=0.07),
     (-432, -432, 864, 864), (0, 0), density=0.5)

# The light of the tank's headlamp.
save('search-light',
     ''.join(fill(f'M0,0L{length},{-width}Q{length * 1.14:g},0 {length},{width}z', '#FFF8C4', opacity)
             for length, width, opacity in ((400, 92, 0.2), (300, 58, 0.3))),
     (0, -96, 440, 192), (0, 0), density=0.5)
