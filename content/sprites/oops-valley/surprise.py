"""The sheep behind the huge target of Oops Valley, and the dust when the target falls."""
from ground import *

actor('target-dust',
      fill('M-120,20C-150,-10 -110,-50 -74,-34C-64,-76 -4,-78 8,-44C40,-78 92,-52 82,-20C122,-26 134,14 106,24z',
           '#FFF3DC')
      + fill('M-120,20C-104,4 -60,10 -40,2C0,14 60,-4 106,24z', '#E9CFB4'))

# A sheep with a drill on a ladder. It has made the holes in the boards.
ladder = line('M-58,150L-34,-6M58,150L34,-6', 13, '#C98B6E') + line('M-38,20H38M-43,56H43M-49,92H49', 11, '#A96A66')
wool = ''.join(oval(x, y, r)
               for x, y, r in ((-44, -62, 34), (-14, -84, 36), (24, -80, 34), (50, -56, 30), (30, -34, 32),
                               (-10, -30, 36), (-42, -36, 28)))
actor('target-sheep',
      ladder
      + line('M-22,-20V0M22,-20V0', 13, '#6B5A86')
      + fill(wool, '#EADCF4')
      + fill(oval(-20, -26, 30, 15) + oval(22, -26, 30, 15), '#BDA9D8'))
actor('target-sheep-head',
      fill('M-24,-26C-14,-42 24,-42 28,-16C32,12 22,36 4,36C-16,36 -30,4 -24,-26z', '#6B5A86')
      + fill(oval(0, -32, 24, 15), '#EADCF4')
      + fill('M-24,-18L-52,-8L-26,0zM26,-18L52,-8L28,0z', '#6B5A86')
      + fill(oval(-9, -6, 8) + oval(13, -6, 8), '#FFFFFF')
      + fill(oval(-8, -4, 4) + oval(14, -4, 4), '#2E1A52'))
actor('target-drill',
      fill('M-30,-14H26V12H-4L-8,42H-26L-24,12H-30z', '#FF8F6A')
      + fill('M26,-8L40,-5V5L26,8zM40,-3H78L84,0L78,3H40z', '#8F87AE'))
