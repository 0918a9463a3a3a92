"""The opponents on the story map: the upper part of every tank, with angry lamps, and again with a plaster for when it
is beaten."""
import re

import skeleton
from kit import *

AREA = (-160, -150, 610, 360)
COLLAR = 'M52,208C48,158 64,128 108,122L232,122C276,128 292,158 288,208z'


def is_joke(data, slot):
    """Whether a part belongs to the joke on the tower, such as a hat. The barrel doesn't: it would hide the lamps."""
    return skeleton.hangs_on(data, slot, 'tower') and not skeleton.hangs_on(data, slot, 'barrel')


for file in sorted(skeleton.FOLDER.glob('*.yaml')):
    if 'base: tank\n' in file.read_text():
        name = file.stem
        script = (SPRITES / 'tanks' / name / f'{name}.py').read_text()
        lid = re.search(rf"tank\('{name}', '(\w+)'", script)[1]
        body = skeleton.pose(name, is_joke) + cel(COLLAR, lid, shade=18)
        save(f'map-head-{name}', body + lamp(132, 158, 32, lid, 26) + lamp(214, 162, 40, lid, -26), AREA, (170, 200), density=0.9)
        save(f'map-head-{name}-beaten',
             body + lamp(132, 164, 32, lid, -8) + lamp(214, 168, 40, lid, 8) + plaster(240, 118, -14, 1.4),
             AREA, (170, 200), density=0.45)

# A tank under a tea cosy, for an opponent that isn't known yet. The map shows heads mirrored.
cosy = cel('M24,214C22,84 84,12 170,12C256,12 318,84 316,214C262,236 78,236 24,214z', 'purple', shade=20,
           stripes=[('M0,150Q28,128 57,150T113,150T170,150T227,150T283,150T340,150V184Q312,162 283,184T227,184'
                     'T170,184T113,184T57,184T0,184z',
                     'pink')])
mark = 'M-36,72A36,36 0 1 1 14,98Q0,108 0,126'
question = line(mark, 42) + dot(0, 166, 22) + line(mark, 22, 'yellow') + dot(0, 166, 12, 'yellow')
save('map-head-anybody', cel(cog(170, -2, 34, 9, 0.2), 'yellow', shade=8) + cosy
     + at(170, 0, question, flip=True), AREA, (170, 200), density=0.9)
