"""Parts of skeletons in menus: the padlock of the hangar, the gift, the sign above the winner, and the arrows for a new
level."""
from kit import *

BIG = (-260, -260, 520, 520)

# The padlock. Its shackle turns around its right end.
save('padlock-shackle',
     line('M-38,-14V-44a38,38 0 0 1 76,0V-10', 40) + line('M-38,-14V-44a38,38 0 0 1 76,0V-10', 20, 'steel'),
     BIG, (38, -10))
save('padlock-body',
     cel(box(-70, -20, 140, 116, 26), 'yellow', ink=11, rim=6, shade=18)
     + fill('M0,18a16,16 0 0 1 9,29l6,22h-30l6,-22a16,16 0 0 1 9,-29z', INK),
     BIG, (0, 96))

# The gift: a box, and a lid with a bow.
save('gift-box',
     cel('M-96,-120H96L86,0Q84,10 74,10H-74Q-84,10 -86,0z', 'pink', ink=11, rim=6, shade=18,
         over=fill('M-22,-130H22V20H-22z', 'yellow')),
     BIG, (0, 10))
save('gift-lid',
     cel('M-108,-158Q-108,-168 -98,-168H98Q108,-168 108,-158L104,-112H-104z', 'pink', ink=11, rim=6, shade=10,
         over=fill('M-24,-180H24V-100H-24z', 'yellow'))
     + cel('M-4,-166C-70,-160 -92,-226 -52,-228C-24,-228 -8,-198 -4,-166z', 'yellow', ink=10, shade=8)
     + cel('M4,-166C70,-160 92,-226 52,-228C24,-228 8,-198 4,-166z', 'yellow', ink=10, shade=8),
     BIG, (0, -112))

# The sign with the result of a match, on its rope.
for color in ('red', 'blue'):
    end = cel('M330,-24H476L432,52L476,110H330z', color, ink=10, shade=14, rim=0,
              over=fill('M320,-30H390V120H320z', shade(color)))
    save(f'logo-{color}',
         line('M-300,-60L0,-112L300,-60', 7)
         + dot(0, -112, 12, 'steel', ink=7)
         + end
         + at(0, 0, end, flip=True)
         + cel(box(-420, -70, 840, 148, 24), color, ink=11, rim=7, shade=22,
               over=line('M-396,-44H396M-396,44H396', 5, 'yellow')),
         (-500, -140, 1000, 270), (0, -112))

# An arrow that shoots up behind an upgraded weapon or tank.
save('level-arrow', cel('M0,-120L96,-20H44V70H-44V-20H-96z', 'green', ink=11, rim=6, shade=18), BIG, (0, 0), density=0.7)
