"""Buttons that battles need, too, and things that look like buttons."""
from button import *

for state in States:
    for color in ('green', 'blue', 'yellow', 'purple', 'red', 'off'):
        save(f'button-{color}-{state}', slab(280, 112, color, state, 34), (0, 0, 280, 112), borders=(48, 44, 48, 56))

    # Round buttons for the thumb, in battles.
    save(f'button-round-blue-{state}', disc(162, 'blue', state), (0, 0, 162, 176), pivot=(81, 81))
    save(f'button-fire-{state}', disc(236, 'red', state, lip=18, ink=11), (0, 0, 236, 254), pivot=(118, 118))

# The clock between the two health bars, and the knobs of sliders and switches.
save('clock', disc(144, 'yellow', lip=10) + dot(72, 72, 50, '#FFF6DC', ink=7), (0, 0, 144, 154), pivot=(72, 68))
save('clock-red', disc(144, 'red', lip=10) + dot(72, 72, 50, '#FFF6DC', ink=7), (0, 0, 144, 154), pivot=(72, 68))
save('knob', at(2, 4, disc(88, 'yellow', lip=10, ink=8)), (0, 0, 92, 104))

# A switch in the settings, with its knob on one side.
for name, color, knob in (('setting-on', 'green', 80), ('setting-off', 'off', 0)):
    save(name, outlined(box(4, 14, 160, 76, 38), shade(color), 8) + fill(box(8, 26, 152, 60, 30), lit(color))
         + at(knob, 4, disc(88, 'yellow', lip=10, ink=8)), (0, 0, 170, 104))
