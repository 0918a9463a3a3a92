"""Short Walk: a rucksack taller than the tank, a sleeping roll across it, and a mug that hangs behind."""
from tank import *

hull = ('M50,216C30,176 60,142 116,140L320,132C380,130 416,156 418,190C420,222 392,232 362,226'
        'C330,190 300,188 276,226L226,232C210,200 160,180 118,214C96,230 62,236 50,216z')

tank('short-walk', 'rock', trunnion=(226, 96),
     belly=belly('M90,190H380V250Q220,266 100,250z'),
     hull=cel(hull, 'rock', shade=22,
              stripes=[('M0,168C140,150 300,146 440,158V172C300,160 140,164 0,184z', 'yellow')])
          + rivets((238, 196), (262, 194)),
     tower=cel('M76,146L84,-46Q88,-78 124,-80H198Q232,-78 236,-46L246,146z', 'green', shade=20,
               over=line('M100,-30H222', 6, shade('green')))
           + cel('M94,-46Q96,-96 160,-96T228,-46L222,-18Q160,2 100,-18z', 'green', ink=9, shade=12)
           + line('M128,-34V14M194,-34V14', 19)
           + line('M128,-34V12M194,-34V12', 8, 'wood')
           + cel(box(118, 4, 20, 18, 4), 'yellow', ink=6, rim=2, shade=3)
           + cel(box(184, 4, 20, 18, 4), 'yellow', ink=6, rim=2, shade=3)
           + cel(box(94, 60, 92, 74, 12), 'green', ink=9, shade=12)
           + cel('M88,60Q140,44 192,60V86Q140,102 88,86z', 'green', ink=8, shade=6)
           + cel(oval(226, 100, 30), 'rock', ink=9)
           + dot(226, 100, 9),
     # A rolled sleeping bag, which sticks out on both sides.
     roll=(cel(box(44, 22, 230, 42, 21), 'yellow', ink=9, shade=12, over=line('M92,10V70M226,10V70', 9, 'red'))
           + cel(oval(262, 43, 13, 21), 'yellow', ink=8, shade=0)
           + line('M258,44q6,-8 8,2t-10,8', 5, shade('yellow')),
           (160, 43)),
     mug=line('M0,-6V8', 6)
         + cel('M-20,10H16V40Q16,50 6,50H-10Q-20,50 -20,40z', 'red', ink=8, rim=4, shade=7,
               over=fill('M-30,20H30V26H-30z', '#FFFFFF'))
         + line('M18,18a10,10 0 0 1 0,20', 7),
     tent=(cel('M20,146L160,-60L300,146z', 'green', shade=16, over=fill('M160,-60L120,146H200z', '#241343'))
           + line('M160,-60V-90', 8),
           (160, 146)),
     barrel=cel('M216,68H300V132H216z', 'steel', shade=18, over=line('M236,60V140', 8, 'red'))
            + cel('M292,56H334Q348,56 348,100T334,144H292z', 'red', shade=20,
                  over=line('M306,50V150M320,50V150', 4, shade('red')))
            + muzzle(337, 100, 32),
     tyre=tyre('yellow', radius=92, knobs=9, hub='rock', face=0.5))
