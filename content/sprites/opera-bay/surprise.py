"""The soprano who sings in the background of Opera Bay, and the glass that breaks."""
from ground import *

gown, dark, skin, gold = '#F76FA0', '#C94A8E', '#FFD9B8', '#FFC93F'
actor('soprano-body',
      fill('M-84,170C-100,60 -88,6 -44,-6Q0,-22 44,-6C88,6 100,60 84,170z', gown)
      + fill('M20,-14Q88,-4 94,80Q96,130 84,170H34Q66,70 20,-14z', dark)
      + fill('M-24,-30H24V2Q0,20 -24,2z', '#F2BC9C')
      + fill(star(-34, 46, 15), gold)
      + line('M-52,2Q0,34 52,2', 12, gold))
hair = fill('M-46,-40C-60,10 -66,40 -52,60Q-36,50 -34,10zM46,-40C60,10 66,40 52,60Q36,50 34,10z', '#FFB03F')
helmet = (fill('M-44,-56Q-84,-66 -78,-116Q-58,-92 -30,-84zM44,-56Q84,-66 78,-116Q58,-92 30,-84z', '#FFF8E8')
          + fill('M-50,-44Q-48,-98 0,-100Q48,-98 50,-44Q0,-58 -50,-44z', gold)
          + fill('M-50,-44Q0,-58 50,-44V-34Q0,-48 -50,-34z', '#E08A2E'))
face = fill(oval(0, -34, 46, 44), skin) + fill(oval(-30, -18, 10, 7) + oval(30, -18, 10, 7), '#FF9FA0')
actor('soprano-quiet',
      hair
      + face
      + helmet
      + fill(oval(-15, -32, 5) + oval(17, -32, 5), '#2E1A52')
      + line('M-8,-12Q2,-6 12,-12', 6, '#C2264F'))
actor('soprano-singing',
      hair
      + face
      + helmet
      + line('M-26,-30Q-17,-38 -8,-30M8,-30Q17,-38 26,-30', 5)
      + fill(oval(0, -8, 17, 20), '#8A1F4F')
      + fill(oval(0, 3, 11, 8), '#FF7F9A'))
actor('soprano-arm', line('M0,0Q40,10 66,-30', 28, gown) + line('M62,-24L72,-44', 22, skin))
actor('soprano-glass',
      line('M0,0V-30M-16,2H16', 7, '#E6F8FF')
      + fill('M-26,-86H26Q28,-30 0,-26Q-28,-30 -26,-86z', '#E6F8FF')
      + fill('M-22,-62H22Q18,-34 0,-32Q-18,-34 -22,-62z', '#D6486E')
      + line('M-16,-78V-50', 5, '#FFFFFF'))
actor('soprano-shards',
      line('M0,0V-30M-16,2H16', 7, '#E6F8FF')
      + fill('M-14,-34L0,-26L16,-38L6,-48L0,-38L-8,-52z', '#E6F8FF')
      + fill('M-46,-86L-30,-100L-26,-78zM-10,-104L6,-118L12,-96zM34,-90L54,-94L42,-70zM-48,-48L-30,-56L-36,-36z'
             'M38,-44L56,-36L36,-30z',
             '#E6F8FF')
      + fill(oval(-24, -62, 7) + oval(24, -60, 8) + oval(2, -76, 6), '#D6486E'))
actor('soprano-note', fill(oval(-12, 20, 15, 11), '#7A4FB8') + line('M1,18V-30Q22,-26 24,-6', 7, '#7A4FB8'))
