"""The paper dragon that crosses the background of Lantern Street, and the boots of its carriers."""
from ground import *

red, dark, gold, amber, cream = '#F28F8F', '#D67B95', '#FAD087', '#F2AF7B', '#FAE6DB'

actor('dragon-head',
      fill(star(22, -6, 92, 0.76, 14), amber)
      + fill(star(26, -6, 74, 0.78, 14, -80), gold)
      + fill('M30,18L136,20Q164,40 130,58Q70,72 20,48z', dark)
      + fill('M62,24H140L120,40Q90,48 58,40z', '#FAB2C2')
      + fill('M28,-70L4,-128L56,-82zM66,-76L70,-132L94,-66z', cream)
      + fill('M0,-30Q18,-84 72,-74Q100,-66 112,-44Q142,-62 166,-38Q178,-6 150,10L40,22Q2,20 0,-30z', red)
      + fill('M6,-4Q60,12 166,-12Q162,4 150,10L40,22Q12,20 6,-4z', dark)
      + fill('M66,18L76,36L86,16zM94,14L104,32L114,12zM122,12L132,30L142,10z', cream)
      + fill(oval(70, -48, 25), cream)
      + fill(oval(78, -46, 11), '#7C6287')
      + line('M40,-74Q66,-92 96,-72', 11, gold)
      + fill(oval(148, -34, 7), dark)
      + line('M156,-10Q196,-20 206,12M150,-2Q180,10 178,38', 6, gold))
for number, (paper, shadow, spots) in enumerate(((red, dark, gold), (gold, amber, red)), 1):
    actor(f'dragon-body-{number}',
          fill('M-20,-40L0,-70L20,-40z', cream)
          + fill('M-40,-34Q0,-56 40,-34V28L30,46L20,28L10,46L0,28L-10,46L-20,28L-30,46L-40,28z', paper)
          + fill('M-40,6H40V28L30,46L20,28L10,46L0,28L-10,46L-20,28L-30,46L-40,28z', shadow)
          + fill(oval(0, -14, 13), spots))
actor('dragon-tail',
      fill('M40,-34Q-30,-30 -84,-66Q-70,-30 -112,-30Q-74,-12 -96,14Q-40,0 40,28z', gold)
      + fill('M40,4Q-20,-6 -72,-6Q-80,2 -96,14Q-40,0 40,28z', amber))


def boot(x, y):
    return (line(f'M{x},{y - 46}V{y - 20}', 12, '#A17FA6')
            + fill(f'M{x - 13},{y - 34}H{x + 12}V{y - 14}Q{x + 28},{y - 12} {x + 28},{y}H{x - 13}z', '#87C0CE')
            + fill(f'M{x - 13},{y - 34}H{x + 12}V{y - 26}H{x - 13}z', cream)
            + fill(f'M{x - 13},{y - 6}H{x + 28}V{y}H{x - 13}z', '#789BB4'))


actor('dragon-boots-1', boot(-18, -14) + boot(14, 0))
actor('dragon-boots-2', boot(-18, 0) + boot(14, -14))
