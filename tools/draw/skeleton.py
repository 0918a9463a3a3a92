"""Draws skeletons in their rest pose, as the game does."""
import functools

import yaml

from kit import *

FOLDER = SPRITES.parent / 'skeletons'


@functools.cache
def _read(name):
    return yaml.load((FOLDER / f'{name}.yaml').read_text(), getattr(yaml, 'CSafeLoader', yaml.SafeLoader))


def load(name):
    """Returns the bones and slots of a skeleton, including those of its base."""
    own = _read(name)
    whole = load(own['base']) if 'base' in own else {'bones': {}, 'slots': {}}
    for kind, short in (('bones', 'position'), ('slots', 'drawing')):
        for names, value in (own.get(kind) or {}).items():
            for single in names.split(', '):
                entry = value if isinstance(value, dict) else {short: value}
                whole[kind].setdefault(single, {}).update(entry)
    return whole


def find_all(base):
    """Returns the names of all skeletons with this base."""
    return [file.stem for file in sorted(FOLDER.glob('*.yaml')) if f'base: {base}\n' in file.read_text()]


def pair(value, normal):
    words = str(normal if value is None else value).split()
    return float(words[0]), float(words[-1])


def find_place(bones, name):
    """Returns the position, rotation and scale of a bone in the drawing."""
    bone = bones[name]
    (x, y), turn, scale = find_place(bones, bone['parent']) if 'parent' in bone else ((0, 0), 0, (1, 1))
    wide, high = pair(bone.get('scale'), 1)
    return pair(bone.get('position'), f'{x} {y}'), turn + bone.get('rotation', 0), (scale[0] * wide, scale[1] * high)


def hangs_on(data, slot, bone):
    """Whether a slot moves with a bone."""
    own = data['slots'][slot].get('bone', slot)
    while own != bone and 'parent' in data['bones'][own]:
        own = data['bones'][own]['parent']
    return own == bone


def pose(name, only=None):
    """Returns the drawing of a skeleton in its rest pose. only(data, slot) says whether to draw a slot."""
    data, parts = load(name), {}
    for slot, entry in data['slots'].items():
        drawing = entry.get('drawing')
        parts[slot] = ''
        if drawing and drawing != 'none' and (only is None or only(data, slot)):
            (x, y), turn, scale = find_place(data['bones'], entry.get('bone', slot))
            parts[slot] = place(drawing.replace('*', name), x, y, turn, scale)
    order = list(parts)
    for slot, entry in data['slots'].items():
        if 'under' in entry:
            order.remove(slot)
            order.insert(order.index(entry['under']), slot)
    return '\n'.join(parts[slot] for slot in order if parts[slot])
