#!/usr/bin/env python3
"""Makes the drawings in content/sprites. Each Python script there makes the SVG files beside it.

    tools/draw/draw.py                runs all scripts
    tools/draw/draw.py dumpling       runs the scripts with this word in their path, or with one of several words
    tools/draw/draw.py --check        changes nothing, and lists the drawings that their scripts would change
"""
import sys
from pathlib import Path

sys.dont_write_bytecode = True
sys.path[:0] = map(str, Path(__file__).parents[:2])
import kit
from words import read_words


def find_changes(scripts):
    """Returns the files that the scripts change, with their new texts. None means that a file is no longer drawn."""
    changes = {}
    for script in scripts:
        mark = f'<!-- Drawn by {script.name} -->'
        for file in script.parent.glob('*.svg'):
            drawing = kit.drawings.get(file.stem)
            if (not drawing or drawing.script != script) and mark in file.read_text():
                changes[file] = None
    for name, drawing in kit.drawings.items():
        file = drawing.script.with_name(f'{name}.svg')
        if not file.exists() or file.read_text() != drawing.svg:
            changes[file] = drawing.svg
    return changes


def main(words):
    only_check = '--check' in words
    words = [word for word in words if word != '--check']
    scripts = [script for script in sorted(kit.SPRITES.rglob('*.py'))
               if any(word in str(script.relative_to(kit.SPRITES)) for word in words or [""])]
    if not scripts:
        return f'No script in content/sprites has {" or ".join(words)} in its path'
    for script in scripts:
        kit.run(script)
    changes = find_changes(scripts)
    for file, svg in changes.items():
        if only_check:
            print(f'{file.relative_to(kit.SPRITES)} is out of date: run tools/draw/draw.py')
        elif svg is None:
            file.unlink()
        else:
            file.write_text(svg)
    if not only_check:
        print(f'{len(kit.drawings)} drawings, {len(changes)} new or changed')
    return 1 if only_check and changes else 0


if __name__ == '__main__':
    sys.exit(main(read_words(__doc__)))
