"""Buttons, tabs and ribbons that only menus use."""
from button import *

for state in States:
    # Large buttons, for the main action of a window.
    for color in ('green', 'yellow', 'blue', 'red'):
        save(f'button-big-{color}-{state}', slab(240, 220, color, state, 64, lip=20, ink=11), (0, 0, 240, 220),
             borders=(76, 76, 76, 96))

    # Tiles of the menu, with a picture above and a word below.
    for color in ('blue', 'purple', 'yellow'):
        save(f'button-tile-{color}-{state}', slab(160, 172, color, state, 42), (0, 0, 160, 172), borders=(50, 50, 50, 62))

# Tabs on the upper edge of a panel. Their lowest 20 units are hidden behind the panel.
yellow = tones('yellow')
save('tab-selected', outlined('M4,110V38a34,34 0 0 1 34,-34H122a34,34 0 0 1 34,34V110z', yellow.lit, 8)
     + line('M16,40a24,24 0 0 1 24,-24H120a24,24 0 0 1 24,24', 6, yellow.rim), (0, 0, 160, 104), borders=(44, 44, 44, 20))
save('tab-normal', outlined('M4,110V50a34,34 0 0 1 34,-34H122a34,34 0 0 1 34,34V110z', shade('purple'), 8),
     (0, 0, 160, 104), borders=(44, 44, 44, 20))

# Ribbons with folded ends, and the blocks on which the winners stand.
for color in ('red', 'blue', 'green', 'yellow', 'purple'):
    stitch = rim(color) if color == 'yellow' else lit('yellow')
    end = cel('M216,44H336L300,114L336,164H216z', color, ink=9, shade=12, rim=0, over=fill('M210,0h66v176h-66z', shade(color)))
    save(f'ribbon-{color}', end + at(342, 0, end, flip=True)
         + cel(box(66, 6, 210, 128, 22), color, shade=20, rim=7,
               over=line('M84,32H258', 5, stitch) + line('M84,100H258', 5, stitch)),
         (0, 0, 342, 172), borders=(150, 0, 150, 0))
for color in ('purple', 'blue'):
    save(f'winner-block-{color}',
         at(10, 6,
            cel('M14,30H96L106,240H4z', color, ink=9, shade=26, rim=0, over=fill('M0,30h110v26h-110z', shade(color)))
            + cel(box(0, 4, 110, 44, 14), 'yellow', ink=9, shade=12)),
         (0, 0, 130, 256), borders=(50, 70, 50, 30))
