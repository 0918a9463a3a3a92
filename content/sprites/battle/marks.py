"""Marks of explosions: the edges of craters, which are strips that repeat, and spots on the soil."""
import random

from ground import *


def edge(name, bands, spots=''):
    """Bands of colour below the surface, which is at y = 4. Each is a depth and a colour, the deepest first."""
    save(f'crater-{name}',
         ''.join(fill(f'M0,4H64V{4 + depth}H0z', color) for depth, color in bands) + spots,
         (0, 0, 64, 64), (32, 4), repeats=True)


edge('burnt', [(48, '#B8354A'), (31, '#74264F'), (15, '#4B1F4A')])
edge('frozen', [(48, '#7FC4F2'), (31, '#B9E6FB'), (15, '#FFFFFF')], line('M12,24L22,36M44,20L38,34', 4, '#FFFFFF'))
edge('glowing', [(50, '#5E8E2A'), (33, '#A6DA2E'), (16, '#EDFF9E')])
edge('smooth', [(44, '#6A3FA8'), (26, '#3B1C86'), (12, '#241343')])
edge('dotted', [(26, '#74264F'), (12, '#4B1F4A')], dots([(16, 38), (48, 46)], 6, '#B8354A'))


def splat(size, fingers, depth, chance):
    """A round spot with splashes of different lengths."""
    points = []
    for i in range(fingers):
        middle, reach = 360 * (i + chance.uniform(-0.2, 0.2)) / fingers, size * (1 - depth * chance.uniform(0, 0.7))
        half = 90 / fingers
        points += [around(0, 0, size * (1 - depth), middle - 1.9 * half), around(0, 0, reach, middle - half * 0.8),
                   around(0, 0, reach, middle + half * 0.8)]
    ends = [((x + u) / 2, (y + v) / 2) for (x, y), (u, v) in zip(points, points[1:] + points[:1])]
    curves = ''.join(f'Q{x:.0f},{y:.0f} {u:.0f},{v:.0f}' for (x, y), (u, v) in zip(points[1:] + points[:1], ends[1:] + ends[:1]))
    return f'M{ends[0][0]:.0f},{ends[0][1]:.0f}{curves}z'


def splash(name, colors, seed, fingers=17, depth=0.3, spots='', density=1.2):
    """A mark on the soil, seen from the side: two tones and a dark, burnt edge."""
    chance = random.Random(seed)
    shapes = ''.join(fill(splat(size, fingers, depth, chance), color) for size, color in zip((112, 99, 70), colors))
    save(f'mark-{name}', shapes + spots, (-116, -116, 232, 232), (0, 0), density=density)


splash('Explosion_1', ('#B8354A', '#74264F', '#4B1F4A'), 1)
splash('Explosion_2', ('#B8354A', '#74264F', '#4B1F4A'), 2, 15)
splash('Explosion_3', ('#B8354A', '#74264F', '#4B1F4A'), 3, 19)
splash('Fire_1', ('#DB522B', '#FF8F2E', '#4B1F4A'), 4, 20, 0.4)
splash('Frostbite', ('#7FC4F2', '#B9E6FB', '#FFFFFF'), 5, 13, 0.35)
splash('Frostblast', ('#2FA4FF', '#9ADCF7', '#E3F7FF'), 6, 18, 0.35)
# The mark of the largest explosion, which the game shows much larger than the others.
splash('Nuke', ('#5E8E2A', '#A6DA2E', '#4B1F4A'), 7, 21, density=1.9)
splash('Acid_1', ('#2C9E4C', '#7ED63A', '#EDFF9E'), 8, 14, 0.35)
splash('Acid_2', ('#2C9E4C', '#7ED63A', '#EDFF9E'), 9, 16, 0.35, dots([(-40, 30), (36, -24), (10, 44)], 9, '#EDFF9E'))
splash('AssaultDrones', ('#C2264F', '#FF4B45', '#FFC2A3'), 10, 13)
splash('Lightning', ('#6630BD', '#4B1F4A', '#FFC928'), 11, 22, 0.45)
splash('Hyperblast', ('#6A3FA8', '#3B1C86', '#241343'), 12, 24, 0.15)
splash('Flash', ('#FFE9B4', '#FFF8B8', '#4B1F4A'), 13, 18, 0.4)
save('mark-RailGun', fill('M0,8H64V40H0z', '#B8354A') + fill('M0,14H64V34H0z', '#4B1F4A'), (0, 0, 64, 48), (32, 24), repeats=True)
save('mark-Auger',
     fill('M0,4H64V60H0z', '#74264F') + line('M-8,60L24,4M24,60L56,4M56,60L88,4', 9, '#4B1F4A'),
     (0, 0, 64, 64), (32, 32), repeats=True)
