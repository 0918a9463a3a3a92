"""Old Kettle: a striped tea kettle with a large handle. Its spout is the barrel."""
from tank import *

hull = ('M44,250C24,240 20,206 28,180C36,152 60,138 92,136L336,128C376,126 404,140 420,164L430,206C432,222 410,226 396,206'
        'C372,160 268,166 248,226C242,250 224,258 206,252C180,236 110,230 84,246C70,254 56,256 44,250z')
handle = 'M92,66C56,-40 232,-54 216,40'

# The barrel is a spout. It is drawn as on a kettle, and then turned until it is level.
spout = (cel('M206,52C240,52 258,36 284,16L322,84C286,112 240,134 196,124z', 'cream', shade=22)
         + cel('M276,2C294,-12 312,-10 320,2L350,72C352,88 338,98 320,100C308,100 268,10 276,2z', 'yellow', shade=18)
         + at(329, 43, fill(oval(0, 0, 12, 38), INK), -22) + line('M337,74Q343,74 344,64', 4, rim('rubber')))

tank('old-kettle', 'red', trunnion=(206, 88), track='M92,214L190,226A48,48 0 0 1 190,322L72,322A54,54 0 0 1 92,214z',
     hull=under('M30,250C60,270 80,262 100,254C130,246 170,250 196,266C226,280 256,262 262,232'
                'C280,180 360,176 388,214L400,180L200,170L50,200z')
          + cel('M404,172L436,180C446,182 448,222 434,224L404,220z', 'steel', ink=9, shade=12)
          + cel(hull, 'red', shade=24,
                stripes=[('M10,190C100,172 180,170 262,170L246,200C180,196 100,200 10,218z', 'cream')])
          + rivets((64, 166), (128, 158), (246, 152), (300, 149)),
     tower=line(handle, 30)
           + line(handle, 13, 'wood')
           + cel('M66,148C44,84 92,36 154,34C216,32 256,84 240,148z', 'cream', shade=26,
                 stripes=[('M50,98C120,86 190,86 260,98V122C190,110 120,110 50,122z', 'red')]),
     barrel=at(206, 88, spout, 30, origin=(206, 88)),
     wheel=wheel('cream', hub='red', radius=60),
     tyre=tyre('cream', hub='red'),
     cap=(cel(oval(154, 16, 15), 'yellow', ink=9, rim=4, shade=6)
          + cel('M96,58C98,28 210,28 212,56C180,66 126,66 96,58z', 'red', ink=9, rim=4, shade=8),
          (154, 56)),
     tea_bag=line('M0,0V34', 5)
             + cel('M-17,48L0,32L17,48V80H-17z', 'yellow', ink=7, rim=3, shade=6)
             + fill('M-8,56H8V70H-8z', 'red'))
