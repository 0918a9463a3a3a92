"""Bubblegum: a gum machine, which is a large glass ball on a collar."""
from tank import *

hull = ('M20,206C10,168 34,140 80,134L300,120C356,118 402,142 418,180C428,212 410,236 382,240C374,206 340,190 306,196'
        'C276,202 262,226 258,248C240,262 222,262 206,256C204,206 160,176 112,184C70,190 46,218 44,246C30,240 22,222 20,206z')
gums = [(-30, -14, 'blue'), (-4, -20, 'orange'), (22, -16, 'pink'), (46, -6, 'teal'), (-50, 4, 'red'),
        (-22, 10, 'yellow'), (6, 6, 'purple'), (30, 12, 'red'), (-42, 30, 'teal'), (-14, 36, 'pink'),
        (14, 34, 'blue'), (42, 34, 'yellow'), (-26, 50, 'orange'), (2, 56, 'red'), (26, 52, 'green')]

tank('bubblegum', 'pink', trunnion=(220, 100),
     belly=belly('M70,204H370V262Q230,278 76,262z'),
     hull=cel(hull, 'pink', shade=26, stripes=[('M0,168C120,146 300,138 440,156V176C300,158 120,166 0,190z', 'yellow')])
     + rivets((58, 158), (150, 152), (290, 142)),
     # The glass ball is drawn in three layers, so that the gum can move between the back and the front of the glass.
     tower=cel('M84,148L98,100H216L232,148z', 'yellow', shade=18) + cel(box(84, 90, 148, 26, 13), 'yellow', ink=9, shade=8)
     + dot(157, 24, 74, '#E3F7FF', ink=10),
     gum=''.join(dot(x, y, 14, color, ink=6) for x, y, color in gums),
     glass=fill('M-69,0A69,69 0 0 0 69,0A76,76 0 0 1 -69,0z', '#8FC5E8', 0.35)
     + line('M-46,-26Q-34,-50 -8,-54', 11, '#FFFFFF') + dot(-52, -6, 6, '#FFFFFF'),
     cap=cel('M-34,12C-34,-28 34,-28 34,12z', 'pink', ink=9, shade=8) + cel(oval(0, -24, 11), 'yellow', ink=8, rim=3, shade=4),
     barrel=cel('M214,72L306,60V140L214,132z', 'steel', shade=20)
     + cel('M296,46L334,42C350,42 352,152 334,154L296,152C286,152 286,46 296,46z', 'yellow', shade=24) + muzzle(335, 98, 38)
     + cel('M318,30L356,40L352,62L316,54z', 'pink', ink=8, rim=4, shade=6),
     tyre=tyre('yellow', hub='pink'), small_tyre=tyre('yellow', hub='pink', knobs=9, bolts=5),
     bubble=cel(oval(0, 0, 60), 'pink', ink=9, rim=0, shade=16, over=line('M-34,-16Q-28,-36 -8,-40', 10, '#FFFFFF')))
