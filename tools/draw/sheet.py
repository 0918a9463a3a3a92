#!/usr/bin/env python3
"""Puts drawings side by side into a picture in /tmp, to compare them.

    tools/draw/sheet.py interface            all drawings of a folder of content/sprites with their names
    tools/draw/sheet.py interface coin gem   only the drawings with one of these words in their name
    tools/draw/sheet.py tanks                all tanks, 120 pixels wide, and their black shapes
    tools/draw/sheet.py weapons              all icons of weapons, 45 pixels wide, on the tiles of the weapon bar
"""
import re
import sys
from pathlib import Path

sys.dont_write_bytecode = True
sys.path[:0] = map(str, Path(__file__).parents[:2])
import kit
import picture
import skeleton
from words import read_words

WIDTH, GAP = 1800, 16


def label(x, y, text):
    return (f'<text x="{x:g}" y="{y:g}" font-family="League Spartan" font-weight="700" font-size="15"'
            f' fill="{kit.INK}" text-anchor="middle">{text}</text>')


def lay_out(names, highest=230):
    """Returns rows of drawings, each with its name below, and the height of all rows."""
    body, x, y, row = [], GAP, GAP, 0
    for name in names:
        left, top, width, height = kit.area_of(name)
        scale = min(1, highest / height, 560 / width)
        cell = max(width * scale, len(name) * 7.6)
        if x + cell > WIDTH:
            x, y, row = GAP, y + row + 36, 0
        body.append(kit.at(x + (cell - width * scale) / 2 - left * scale, y - top * scale, kit.inside(name), scale=scale))
        body.append(label(x + cell / 2, y + height * scale + 18, name))
        x, row = x + cell + GAP, max(row, height * scale)
    return body, y + row + 36


def save(name, body, width, height, paper='#FFE7C4'):
    svg = (f'<svg xmlns="http://www.w3.org/2000/svg" width="{width:g}" height="{height:g}">'
           f'<rect width="100%" height="100%" fill="{paper}"/>{"".join(body)}</svg>')
    picture.save(name, svg)


def line_up_tanks():
    body, names = [], skeleton.find_all('tank')
    for i, name in enumerate(names):
        x, y = 90 + i % 10 * 172, 160 + i // 10 * 350
        tank = skeleton.pose(name)
        for below, drawing in ((0, tank), (160, re.sub(r'(fill|stroke)="#\w+"', r'\1="#000"', tank))):
            body.append(kit.at(x, y + below, drawing, scale=120 / 440, origin=(220, 340)))
        body.append(label(x, y + 18, name))
    return body, 350 * ((len(names) + 9) // 10)


def lay_on_tiles(names):
    body, columns = [], 30
    for i, name in enumerate(names):
        for k, tile in enumerate(('blue', 'purple', 'yellow')):
            x, y = 40 + i % columns * 58, 40 + i // columns * 190 + k * 58
            body.append(kit.place(f'tile-{tile}', x, y, scale=0.42) + kit.place(name, x, y - 3, scale=45 / 128))
    return body, 190 * ((len(names) + columns - 1) // columns)


def main(folder, *words):
    for script in sorted(kit.SPRITES.rglob('*.py')):
        if folder in script.parts:
            kit.run(script)
    names = sorted(file.stem for file in kit.SPRITES.rglob('*.svg')
                   if folder in file.parts and any(word in file.stem for word in words or ['']))
    if not names:
        sys.exit(f'content/sprites has no folder {folder} with such drawings')
    if folder == 'tanks' and not words:
        body, height = line_up_tanks()
    elif folder == 'weapons' and not words:
        body, height = lay_on_tiles([name for name in names if name.startswith('weapon-')])
    else:
        body, height = lay_out(names)
    save(f'/tmp/sheet-{folder}.png', body, WIDTH, height)


if __name__ == '__main__':
    main(*read_words(__doc__, least=1))
