"""Who waits behind a level of the story map: every tank down to its collar, glaring, and again with a plaster."""
import re

import skeleton
from kit import *

AREA = (-160, -150, 610, 360)
COLLAR = 'M52,208C48,158 64,128 108,122L232,122C276,128 292,158 288,208z'


def is_joke(data, slot):
    """Only what stands on the tower: a barrel would hide the eyes."""
    return skeleton.hangs_on(data, slot, 'tower') and not skeleton.hangs_on(data, slot, 'barrel')


for file in sorted(skeleton.FOLDER.glob('*.yaml')):
    if 'base: tank\n' in file.read_text():
        name = file.stem
        script = (SPRITES / 'tanks' / name / f'{name}.py').read_text()
        lid = re.search(rf"tank\('{name}', '(\w+)'", script)[1]
        body = skeleton.pose(name, is_joke) + cel(COLLAR, lid, shade=18)
        save(f'map-head-{name}', body + lamp(132, 158, 32, lid, 26) + lamp(214, 162, 40, lid, -26), AREA, (170, 200), density=0.9)
        save(f'map-head-{name}-beaten', body + lamp(132, 164, 32, lid, -8) + lamp(214, 168, 40, lid, 8) + plaster(240, 118, -14, 1.4),
             AREA, (170, 200), density=0.45)
