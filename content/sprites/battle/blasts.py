"""Blasts, smoke and what flies about: the pieces that effects are put together from.

White ones are meant to be coloured by the effect.
"""
import random

from kit import *


def fx(name, body, radius):
    save(f'fx-{name}', body, (-radius, -radius, 2 * radius, 2 * radius), (0, 0))


def explosion(colors, seed=5):
    """A ball of puffs before a star of light. colors go from the edge to the middle."""
    chance, spikes, puffs = random.Random(seed), [], []
    for i in range(9):
        turn = 40 * i + chance.uniform(-8, 8)
        spikes += [around(0, 0, (214, 172, 196, 164)[i % 4], turn), around(0, 0, 104, turn + 20)]
    for i in range(11):
        x, y = around(0, 0, chance.uniform(82, 98), 360 * i / 11 + chance.uniform(-7, 7))
        puffs.append((x, y, chance.uniform(34, 50)))

    def layer(color, grow, move=1.0, rise=0.0, scale=1.0):
        return fill(''.join(oval(round(x * move), round(y * move - rise), round(r * scale + grow)) for x, y, r in puffs), color)

    edge, glow, light, core = colors
    return (outlined(polygon(*spikes), light, 10) + layer(INK, 5) + layer(shade(edge), -5) + layer(lit(edge), -11, 0.93, 5)
            + layer(lit(light), 0, 0.66, 0, 0.82) + layer(glow, 0, 0.48, 0, 0.64) + layer(core, 0, 0.26, 0, 0.57))


fx('explosion', explosion(('orange', rim('yellow'), 'yellow', '#FFFFFF')), 220)
fx('explosion-pink', explosion(('pink', rim('pink'), 'yellow', '#FFFFFF'), 6), 220)
fx('explosion-ice', explosion(('blue', '#E3F7FF', 'teal', '#FFFFFF'), 7), 220)
fx('explosion-acid', explosion(('green', rim('green'), 'yellow', '#FFFFFF'), 8), 220)

# Smoke, dust, soil.
puff = 'M-46,18C-60,-8 -38,-30 -22,-28C-16,-52 24,-50 28,-26C50,-26 58,4 42,18C34,40 6,38 0,28C-12,42 -38,38 -46,18z'
fx('smoke', cel(puff, 'cream', ink=8, shade=12), 66)
fx('smoke-dark', cel(puff, 'rubber', ink=8, shade=12), 66)
fx('steam', fill(puff, '#FFFFFF', 0.85), 66)
fx('dust', fill('M-50,14C-54,-8 -30,-18 -18,-12C-8,-30 18,-28 22,-10C40,-20 58,2 46,16C20,24 -30,26 -50,14z', '#FFFFFF'), 64)
for number in (1, 2, 3):
    chance = random.Random(number)
    fx(f'clod{number}', cel(polygon(*(around(0, 0, chance.uniform(14, 22), 360 * i / 7) for i in range(7))), 'orange', ink=7, rim=3, shade=7), 34)
    fx(f'chip{number}', outlined(polygon(*(around(0, 0, chance.uniform(12, 22), 360 * i / 5) for i in range(5))), '#FFFFFF', 6), 34)

# Light.
fx('flash', fill(oval(0, 0, 60), '#FFFFFF'), 64)
fx('glow', dot(0, 0, 64, '#FFFFFF', opacity=0.35) + dot(0, 0, 42, '#FFFFFF', opacity=0.55), 66)
fx('star', outlined(star(0, 0, 34, 0.5), '#FFFFFF', 7), 44)
fx('spark', sparkle(0, 0, 30, '#FFFFFF', 5), 36)
fx('burst', fill(star(0, 0, 70, 0.45, 9), '#FFFFFF'), 74)
fx('ring', ring(0, 0, 88, 14, '#FFFFFF'), 100)
fx('streak', fill('M-60,0Q0,-9 60,0Q0,9 -60,0z', '#FFFFFF'), 64)
fx('bolt', outlined('M-100,-8L-30,-16L-22,6L44,-18L50,4L100,0L40,22L32,2L-34,26L-42,4z', '#FFFFFF', 6), 106)
fx('ember', fill(oval(0, 0, 12), 'orange') + fill(oval(0, 0, 6), '#FFE07A'), 16)

# Fire, water, air.
fx('flame', piece('M0,40C-36,40 -40,4 -20,-16C-20,-2 -10,0 -6,-2C-14,-24 2,-44 14,-54C14,-34 38,-20 34,8C34,32 20,40 0,40z', 'orange', rim=0, shade=0, over=fill('M0,42C-20,40 -22,18 -6,4C-4,14 4,12 6,-2C20,12 22,38 0,42z', 'yellow')), 62)
fx('flame2', piece('M0,40C-30,40 -40,14 -28,-10C-24,2 -16,4 -14,-4C-16,-26 -4,-40 -2,-54C12,-40 16,-24 20,-12C24,-14 26,-20 26,-24C42,0 34,40 0,40z', 'orange', rim=0, shade=0, over=fill('M0,42C-18,40 -20,20 -12,10C-8,16 -4,14 -2,2C12,12 24,36 0,42z', 'yellow')), 62)
fx('drop', piece('M0,-30C14,-10 18,2 18,10A18,18 0 0 1 -18,10C-18,2 -14,-10 0,-30z', 'white', ink=6, shade=6), 38)
fx('bubble', dot(0, 0, 26, '#FFFFFF', ink=6, opacity=0.55) + line('M-13,-7Q-9,-15 0,-16', 5, '#FFFFFF'), 34)
fx('wisp', fill('M-6,60C-24,34 14,20 0,-6C-10,-28 8,-44 22,-52C14,-36 24,-26 24,-6C24,22 -2,34 12,60z', '#FFF3DC'), 64)
fx('snow', line('M0,-26V26M-22,-13L22,13M-22,13L22,-13', 13) + line('M0,-26V26M-22,-13L22,13M-22,13L22,-13', 5, '#FFFFFF'), 36)

# Bits and pieces.
fx('paper', outlined(box(-14, -9, 28, 18, 4), '#FFFFFF', 5), 22)
fx('ribbon', line('M-24,6q12,-24 24,-4t24,-4', 15) + line('M-24,6q12,-24 24,-4t24,-4', 6, '#FFFFFF'), 40)
fx('leaf', piece('M-26,14C-24,-16 6,-28 30,-22C28,6 2,24 -26,14z', 'white', ink=6, shade=6) + line('M-26,14L14,-10', 4), 38)
fx('feather', piece('M-34,14C-26,-16 10,-28 34,-18C28,8 0,22 -34,14z', 'white', ink=5, shade=6) + line('M-42,18L16,-8', 4), 46)
fx('crumb', outlined('M-10,-8L6,-12L13,2L2,11L-11,6z', '#FFFFFF', 5), 18)
fx('shard', outlined('M-16,18L-4,-24L18,10z', '#FFFFFF', 5), 30)
fx('heart', outlined('M0,26C-24,8 -30,-4 -26,-16C-20,-28 -6,-26 0,-14C6,-26 20,-28 26,-16C30,-4 24,8 0,26z', '#FFFFFF', 6), 36)
fx('note', line('M-6,14V-24L18,-30V6', 15) + line('M-6,14V-24L18,-30V6', 5, '#FFFFFF') + dot(-13, 16, 9, '#FFFFFF', ink=6) + dot(11, 8, 9, '#FFFFFF', ink=6), 42)
fx('bone', cel('M-46,14C-60,14 -62,-4 -48,-6C-50,-20 -30,-22 -28,-8L28,10C40,-2 56,10 48,22C60,32 46,46 34,36L-26,18C-30,32 -48,28 -46,14z', 'cream', ink=7, rim=3, shade=7), 66)
