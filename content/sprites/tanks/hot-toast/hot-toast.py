"""Hot Toast: a toaster with two slices. Its dial is set to 7."""
from tank import *

hull = ('M24,232C14,226 10,196 20,172C26,152 40,142 66,142L330,136C376,136 412,158 420,188C424,212 414,226 396,224'
        'C330,206 300,206 262,206C200,206 180,222 150,230C110,240 50,244 24,232z')


def slice_of(crumb):
    return cel('M-34,60V6C-50,2 -48,-30 -22,-30H22C48,-30 50,2 34,6V60z', 'wood', ink=9, shade=4,
               over=fill('M-20,60V-2C-32,-6 -28,-16 -18,-16H18C28,-16 32,-6 20,-2V60z', crumb))


tank('hot-toast', 'teal', trunnion=(222, 88),
     track='M70,196L214,190L366,244A40,40 0 0 1 352,322L120,322L44,254A34,34 0 0 1 70,196z',
     hull=under('M24,236C60,262 120,256 160,246C210,230 260,226 300,228C340,232 380,240 400,236L380,170H40z')
          + cel(hull, 'teal', shade=20,
                stripes=[('M10,184C150,176 300,176 440,190V206C300,192 150,192 10,200z', 'cream')])
          + rivets((46, 164), (110, 160), (250, 158), (310, 160)),
     tower=cel('M56,144L58,84C58,54 74,44 100,44H206C236,44 250,56 252,86L254,144z', 'steel', shade=24,
               stripes=[('M40,112H270V160H40z', 'pink')])
           + cel('M78,48H232L230,58H80z', 'rubber', ink=6, rim=1, shade=2)
           + cel(oval(220, 88, 34), 'pink', ink=9, shade=12)
           + dot(220, 88, 9)
           + dot(126, 84, 21, 'cream', ink=7)
           + line('M118,76H134L124,94', 6),
     barrel=cel('M214,56L300,52V122H214z', 'teal', shade=20)
            + cel('M290,40L316,38C326,40 326,134 316,136L290,134C282,134 282,40 290,40z', 'cream', shade=22)
            + cel('M316,46L334,45C346,46 346,128 334,130L316,128z', 'steel', ink=9, shade=20)
            + muzzle(334, 87, 32),
     wheel=wheel('pink', bolts=4), toast=slice_of('cream'),
     burnt=slice_of('rubber').replace(lit('wood'), '#6B3B4B').replace(shade('wood'), '#4B2440'),
     lever=cel(box(-15, -9, 30, 18, 6), 'yellow', ink=8, rim=3, shade=4))
