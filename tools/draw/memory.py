#!/usr/bin/env python3
"""Adds up the memory for textures in the most expensive battle, and fails above the limit.

    tools/draw/memory.py build/day/sprites    reads the atlases in this folder of a build
"""
import sys
from pathlib import Path

sys.dont_write_bytecode = True
sys.path.insert(0, str(Path(__file__).parents[1]))
from words import read_words

LIMIT = 64  # The highest sum that is allowed, in MB.
SMALLER_COPIES = 1 + 1 / 4 + 1 / 16
SHARED = 'interface battle effects praise versus tank-icons'.split()
WEAPONS = 24  # The number of atlas pages with weapons that one battle needs at most.
EDGES = 'battle', 'edge-'  # The strips at the lower edge of the screen, of which one is visible at a time.

sprites = Path(__file__).parents[2] / 'content/sprites'
folder = Path(read_words(__doc__, least=1)[0])
if not (folder / 'battle.txt').exists():
    sys.exit(f'There are no atlases in {folder}. Build the game first.')


def find_pages(atlas, drawings=''):
    """Returns the sizes in MB of the pages of an atlas: of all pages, or only of those with a drawing whose name
    begins with "drawings"."""
    lines = [line.split() for line in (folder / f'{atlas}.txt').read_text().splitlines()]
    pages = [int(line[2]) * int(line[3]) * 4 * SMALLER_COPIES / 2 ** 20 for line in lines if line[0] == 'page']
    held = {int(line[2]) for line in lines if line[0] == 'drawing' and line[1].startswith(drawings)}
    return [size for page, size in enumerate(pages) if page in held]


tanks = sorted(sum(find_pages(tank.name)) for tank in (sprites / 'tanks').iterdir())
grounds = [sum(find_pages(soil.parent.name)) for soil in sprites.glob('*/*-soil.svg')]
parts = {name: sum(find_pages(name)) for name in SHARED}
parts |= {'weapons': sum(sorted(find_pages('weapons'))[-WEAPONS:]), 'ground': max(grounds), 'treasure': max(find_pages('treasures')),
          'two tanks': sum(tanks[-2:])}
edges = find_pages(*EDGES)
parts['battle'] -= sum(edges) - max(edges)
total = sum(parts.values())
print(f'A battle needs up to {total:.0f} MB of textures:', ', '.join(f'{name} {size:.1f}' for name, size in parts.items()))
sys.exit(total > LIMIT)
