"""Dumpling: a plain round dome with a small flag on a wire."""
from tank import *

hull = ('M44,236C24,230 18,208 24,182C32,146 60,130 102,128L296,120C352,118 398,138 414,178C424,204 418,228 398,236'
        'C380,242 374,208 334,200C296,194 276,212 264,228C256,240 240,240 224,238C204,236 196,230 186,218'
        'C166,194 126,186 96,198C64,212 66,244 44,236z')


def flag(color, wave):
    """The flag. Its wire stands at 0, 0, and "wave" moves the cloth up and down."""
    cloth = (f'M-5,-74C-28,{-84 - wave} -42,{-66 + wave} -66,{-76 - wave}L-62,{-40 - wave}'
             f'C-38,{-30 + wave} -26,{-48 - wave} -2,-40z')
    return line('M0,4C-8,-28 -10,-50 -6,-76', 7) + cel(cloth, color, ink=8, rim=4, shade=8)


tank('dumpling', 'blue', track='M104,186L330,190A64,64 0 0 1 350,316L250,322L104,322A68,68 0 0 1 104,186z',
     hull=under('M34,230C50,262 70,232 96,218C130,204 164,216 184,240C206,262 262,262 276,244'
                'C296,216 350,212 372,238'
                'C390,258 408,250 410,220L380,170H50z')
          + cel('M2,120L28,112L44,150L20,162z', 'steel', ink=9, rim=4, shade=8)  # The exhaust pipe.
          + cel(hull, 'blue', shade=26,
                stripes=[('M246,100H300L284,260H230z', 'cream')],
                over=line('M56,172C118,158 196,160 226,162', 6, shade('blue'))
                     + line('M302,160C336,158 352,160 372,166', 6, shade('blue')))
          + rivets((62, 196), (150, 182), (204, 190)),
     tower=cel('M126,38C122,6 204,0 208,34z', 'steel', ink=9, shade=9)
           + cel('M76,136C60,70 100,32 168,28C238,26 268,76 262,136z', 'blue', shade=24,
                 over=line('M60,102C140,92 200,92 280,102', 6, shade('blue')))
           + cel(oval(222, 84, 36), 'blue', ink=9)
           + dot(222, 84, 10),
     barrel=cel('M214,50L306,44V118H214z', 'steel', shade=20)
            + cel('M300,30L340,27C356,27 358,132 340,132L300,130C288,130 288,30 300,30z', 'yellow', shade=26)
            + muzzle(341, 79, 35),
     wheel=wheel('yellow'), flag1=flag('yellow', 0), flag2=flag('yellow', 8), surrender=flag('white', 0))
