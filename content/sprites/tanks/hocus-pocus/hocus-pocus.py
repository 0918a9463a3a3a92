"""Hocus Pocus: a witch's hat with a wide brim and a bent tip. Different things appear below it."""
from tank import *

hull = 'M24,212C8,166 44,134 110,134L326,126C390,126 430,160 426,198C420,236 380,246 340,246H96C56,246 32,238 24,212z'
ribs = ''.join(line(f'M{x},120Q{x + bend},184 {x},250', 6, shade('orange'))
               for x, bend in ((96, -26), (160, -14), (226, 0), (290, 14), (340, 20)))
hat = 'M56,60C76,50 92,20 104,-18C112,-60 96,-104 40,-120C104,-136 160,-108 178,-66C192,-32 206,30 250,52z'


def lantern_wheel(radius=60):
    return (dot(0, 0, radius - 5, 'rubber', ink=10)
            + dot(0, 0, radius * 0.7, 'orange', ink=8)
            + fill(star(0, 0, radius * 0.5, 0.45, 6), 'yellow')
            + dot(0, 0, radius * 0.14))


tank('hocus-pocus', 'orange', trunnion=(226, 108),
     track='M86,220L344,220A51,51 0 0 1 344,322L86,322A51,51 0 0 1 86,220z',
     hull=under('M40,230H406L384,262Q220,248 66,262z')
          + cel(hull, 'orange', shade=24, over=ribs)
          + cel('M40,150C28,132 36,112 52,108L60,126C52,132 54,140 60,146z', 'leaf', ink=8, rim=4, shade=5),
     tower=cel('M92,146C86,100 110,72 162,70C216,70 240,100 234,146z', 'purple', shade=18)
           + cel(oval(226, 108, 30), 'yellow', ink=9)
           + dot(226, 108, 9),
     hat=(cel(hat, 'purple', shade=0, aside=-22, rim=6,
              over=fill('M0,16H300V44H0z', 'yellow')
                   + fill('M196,16H300V44H196z', shade('yellow'))
                   + line('M40,16H280M40,44H280', 6))
          + cel(oval(156, 62, 140, 23), 'purple', shade=9)
          + cel(box(128, 12, 44, 36, 6), 'cream', ink=8, rim=3, shade=5)
          + outlined(box(140, 22, 20, 16, 3), 'purple', 5),
          (156, 62)),
     frog=cel('M-34,20C-42,-18 42,-18 34,20z', 'green', ink=8, rim=4, shade=6)
          + dot(-16, -14, 11, 'green', ink=7)
          + dot(16, -14, 11, 'green', ink=7)
          + dots([(-15, -14), (17, -14)], 4)
          + line('M-16,6Q0,14 16,6', 5),
     carrot=cel('M-18,20C-20,-10 -8,-40 0,-52C8,-40 20,-10 18,20z', 'orange', ink=8, rim=4, shade=8,
                over=line('M-14,0H-2M4,-18H14', 4, shade('orange'))),
     sock=cel('M-14,-40H16V0C20,12 34,10 34,24H-10Q-20,12 -14,-40z', 'red', ink=8, rim=4, shade=7,
              stripes=[('M-30,-30H30V-20H-30zM-30,-10H30V0H-30z', 'cream')]),
     poof=outlined(star(0, 0, 90, 0.72, 12), '#FFFFFF', 9) + fill(star(0, 0, 60, 0.72, 12), rim('purple')),
     # The barrel is a knotted wand with a star at its end.
     barrel=cel('M216,92Q232,78 250,90Q272,74 294,86L318,80V136L294,132Q272,144 250,128Q232,140 216,126z', 'wood',
                shade=16,
                over=line('M240,98q8,10 0,20M276,94q8,12 0,24', 5, shade('wood')))
            + cel(star(332, 108, 56, 0.6, 5, 0), 'yellow', ink=9, shade=10)
            + muzzle(336, 108, 24),
     wheel=lantern_wheel())
