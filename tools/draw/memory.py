#!/usr/bin/env python3
"""Adds up the textures of the most expensive battle: memory.py FOLDER, where the atlas tool has put the pages."""
import sys
from pathlib import Path

LIMIT = 64  # MB.
SMALLER_COPIES = 1 + 1 / 4 + 1 / 16
SHARED = 'interface battle effects praise versus tank-icons'.split()
WEAPONS = 24  # Drawings of weapons and shots that are shown in one battle.
EDGES = 'battle', 'edge-'  # What burns or freezes along the edge of the screen: one of them at a time.

sprites = Path(__file__).parents[2] / 'content/sprites'


def find_pages(atlas, drawings=''):
    """The sizes of its pages in MB; if asked, only of those that hold drawings whose names begin so."""
    lines = [line.split() for line in (Path(sys.argv[1]) / f'{atlas}.txt').read_text().splitlines()]
    pages = [int(line[2]) * int(line[3]) * 4 * SMALLER_COPIES / 2 ** 20 for line in lines if line[0] == 'page']
    held = {int(line[2]) for line in lines if line[0] == 'drawing' and line[1].startswith(drawings)}
    return [size for page, size in enumerate(pages) if page in held]


tanks = sorted(sum(find_pages(tank.name)) for tank in (sprites / 'tanks').iterdir())
grounds = [sum(find_pages(soil.parent.name)) for soil in sprites.glob('*/*-soil.svg')]
parts = {name: sum(find_pages(name)) for name in SHARED}
parts |= {'weapons': sum(sorted(find_pages('weapons'))[-WEAPONS:]), 'ground': max(grounds), 'two tanks': sum(tanks[-2:])}
edges = find_pages(*EDGES)
parts['battle'] -= sum(edges) - max(edges)
total = sum(parts.values())
print(f'A battle needs up to {total:.0f} MB of textures:', ', '.join(f'{name} {size:.1f}' for name, size in parts.items()))
sys.exit(total > LIMIT)
