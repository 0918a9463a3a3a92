"""Weapons that fly to a tank by themselves, and drones."""
from weapon import *

# Lamp Moth
moth = (''.join(piece(f'M0,-4C{20 * s},-46 {56 * s},-52 {60 * s},-30C{62 * s},-10 {40 * s},4 {8 * s},8z', 'cream',
                      shade=8,
                      over=dot(40 * s, -26, 9, 'wood') + dot(40 * s, -26, 4, 'yellow'))
                + piece(f'M2,6C{24 * s},8 {44 * s},14 {42 * s},28C{36 * s},42 {14 * s},34 {4 * s},20z', 'cream',
                        ink=6, shade=5)
                for s in (-1, 1))
        + line('M-6,-24Q-12,-46 -26,-50M6,-24Q12,-46 26,-50', 6)
        + piece('M-16,-14C-18,14 -10,38 0,44C10,38 18,14 16,-14z', 'wood', shade=6,
                over=line('M-20,8H20M-20,20H20', 5, 'yellow'))
        + piece(oval(0, -16, 21, 18), 'cream', ink=6, shade=5)
        + eyes(0, -18, 20, 9, (0, 2)))
weapon('Homing', moth, 8, shot=moth)

# Stunt Pig
pig = (piece('M-40,10C-58,0 -70,6 -76,0C-72,18 -60,24 -42,22z', 'red', ink=6, shade=4)
       + piece('M-34,-20L-38,-46L-12,-36zM30,-22L36,-46L12,-36z', 'pink', ink=6, shade=4)
       + piece(oval(0, 0, 44, 42), 'pink', shade=12)
       + piece(oval(4, 14, 20, 14), 'pink', ink=6, shade=4)
       + dots([(-3, 14), (11, 14)], 4)
       + line('M-44,-14H44', 13)
       + line('M-44,-14H44', 4, 'wood')
       + dot(-14, -12, 15, '#CDEBEF', ink=7)
       + dot(18, -12, 15, '#CDEBEF', ink=7)
       + dots([(-12, -10), (20, -10)], 5)
       + piece('M-38,22C-20,42 20,42 38,22L40,34C22,52 -22,52 -40,34z', 'red', ink=6, shade=4))
weapon('DeadWeight', pig, -6, 0.96, shot=pig)

# Pencil Case: pencils.
pencil = piece('M-54,-13H24L56,0L24,13H-54Q-60,0 -54,-13z', 'yellow', shade=7,
               over=fill('M24,-20H60V20H24z', 'cream')
                    + fill('M44,-20H60V20H44z', INK)
                    + fill('M-64,-20H-44V20H-64z', 'pink')
                    + fill('M-44,-20H-34V20H-44z', 'steel')
                    + line('M-34,-4H24', 4, shade('yellow')))
weapon('RocketSwarm', pencil, UP, 1.04,
       shot=piece(box(-50, -20, 100, 40, 18), 'pink', shade=9, over=line('M-40,-6H40', 6, 'yellow', dash='6 4')),
       pencil=pencil)

# Wasp Nest
wasp = (piece('M-6,-10C-16,-34 2,-38 6,-30C16,-38 26,-26 8,-10z', '#E3F7FF', ink=5, rim=0, shade=0)
        + piece('M-32,4C-30,-12 -8,-14 8,-12C26,-14 34,-4 32,6C28,18 8,18 -8,16C-22,16 -30,12 -32,4z', 'yellow',
                shade=5,
                over=fill('M-22,-20H-12V30H-22zM-4,-20H6V30H-4z', INK))
        + outlined('M-32,0L-46,4L-32,8z', 'rubber', 4)
        + eye(22, -1, 6, (1, 1)))
weapon('Wildfire',
       line('M-40,-56H40', 15)
       + line('M-38,-56H-5M5,-56H38', 5, 'steel')
       + line('M0,-52V-40', 11)
       + piece('M-14,-42H14C36,-34 44,-14 42,6C42,30 22,48 0,52C-22,48 -42,30 -42,6C-44,-14 -36,-34 -14,-42z',
               'yellow', shade=10,
               over=''.join(line(f'M-50,{y}Q0,{y + 14} 50,{y}', 7, 'wood') for y in (-28, -10, 8, 26)))
       + fill(oval(6, 12, 12, 13), INK),
       0,
       before=at(46, 14, wasp, -16, 0.62) + at(-46, -20, wasp, 14, 0.5),
       wasp=wasp)

# Cheeky Ghost
ghost = piece('M-38,52V-8C-38,-66 38,-66 38,-8V52C30,60 22,46 14,46C6,46 4,58 -4,58C-12,58 -14,46 -22,46'
              'C-28,46 -32,58 -38,52z',
              'white', shade=12)
weapon('Skull',
       piece('M-34,4C-52,2 -60,-14 -56,-22C-46,-22 -40,-14 -30,-12z', 'white', ink=6, shade=4)
       + piece('M34,4C52,2 60,-14 56,-22C46,-22 40,-14 30,-12z', 'white', ink=6, shade=4)
       + ghost
       + dot(-12, -20, 8)
       + dot(-14, -23, 3, '#FFFFFF')
       + line('M6,-18Q14,-26 22,-18', 6)
       + fill('M-12,-2Q4,10 18,-4Q16,16 4,18Q-10,16 -12,-2z', INK)
       + fill('M-2,12Q6,4 12,10Q8,17 4,17z', 'pink')
       + dots([(-26, -4), (28, -6)], 6, 'pink'),
       10)

# ---------- drones and swarms ----------

# Parcel Drone
parcel = piece(box(-24, -20, 48, 40, 5), 'wood', shade=7, over=fill('M-6,-30H6V30H-6z', 'cream'))
rotors = ''.join(piece(f'M{x - 27},-34C{x - 20},-44 {x + 20},-44 {x + 27},-34C{x + 20},-28 {x - 20},-28 {x - 27},-34'
                       f'z',
                       'steel', ink=6, rim=2, shade=3)
                 + line(f'M{x},-30V-16', 8)
                 for x in (-34, 34))
drone = (line('M-36,-14L-14,-2M36,-14L14,-2', 12)
         + rotors
         + piece('M-36,2C-36,-20 -20,-26 0,-26C20,-26 36,-20 36,2C36,20 20,26 0,26C-20,26 -36,20 -36,2z', 'yellow')
         + dot(0, 2, 16, '#FFFFFF', ink=6)
         + dot(1, 3, 8, 'blue')
         + dot(1, 3, 4)
         + dot(-2, -2, 3.5, '#FFFFFF'))
weapon('CannonDrone',
       at(0, 46, parcel, scale=0.8) + line('M0,24V32', 8) + drone,
       0, 0.98, shot=drone, parcel=parcel,
       arm=tube('M0,0H46', 10, 'steel') + line('M48,-14Q36,0 48,14M48,-14H60M48,14H60', 9))

# Leaf Blower
red_leaf = piece('M0,-26L8,-12L24,-14L16,2L24,14L6,12L0,28L-6,12L-24,14L-16,2L-24,-14L-8,-12z', 'red', ink=6, shade=5)
blower = (line('M-26,-20C-30,-50 14,-50 12,-18', 16)
          + line('M-26,-20C-30,-50 14,-50 12,-18', 6, 'rubber')
          + piece('M8,-6L60,-14V20L8,18z', 'steel', shade=8)
          + piece('M-48,6C-48,-20 -26,-26 -6,-24C14,-22 22,-10 22,8C22,28 4,34 -14,34C-34,34 -48,26 -48,6z', 'orange',
                  shade=10)
          + dot(-14, 6, 13, 'rubber', ink=6)
          + line('M-22,6H-6M-14,-2V14', 4, 'steel'))
weapon('Beacon', blower, -16, 0.96, before=at(52, -46, red_leaf, 20, 0.7), shot=blower, leaf=red_leaf,
       leaf2=red_leaf.replace(lit('red'), lit('orange')).replace(shade('red'),
                                                                 shade('orange')).replace(rim('red'), rim('orange')))

# Cupcake
candle = piece(box(-6, -26, 12, 28, 4), 'teal', ink=5, shade=4, over=line('M-8,-8L8,-18M-8,4L8,-6', 4, '#FFFFFF'))
weapon('FlameBeacon',
       flame(0, -34, 0.55)
       + at(0, -10, candle)
       + piece('M-36,8H36L28,50Q26,54 20,54H-20Q-26,54 -28,50z', 'teal', shade=8,
               over=line('M-18,0L-14,60M0,0V60M18,0L14,60', 5, shade('teal')))
       + piece('M-44,12C-52,-6 -34,-12 -28,-14C-26,-32 26,-32 28,-14C36,-12 52,-6 44,12C30,20 -30,20 -44,12z', 'pink',
               shade=8)
       + ''.join(line(f'M{x},{y}l{a},{b}', 5, c)
                 for x, y, a, b, c in ((-24, 0, 6, 4, 'yellow'), (0, -14, 7, -2, '#FFFFFF'), (18, 0, 5, 5, 'yellow'),
                                       (-6, 4, 6, 2, 'teal'))),
       0,
       candle=flame(0, -20, 0.8) + at(0, 6, candle, 0, 1.4))

# Mosquitoes
mosquito = (piece('M-10,-8C-34,-40 -18,-56 -4,-48C8,-40 8,-20 2,-8z', '#E3F7FF', ink=5, rim=0, shade=0)
            + piece('M6,-8C18,-40 40,-42 42,-28C42,-14 24,-6 10,-4z', '#E3F7FF', ink=5, rim=0, shade=0)
            + line('M-20,10L-30,34M-4,12L-6,38M12,10L22,34', 5)
            + piece('M-46,8C-44,-8 -20,-12 -4,-10C16,-10 22,0 18,8C12,18 -12,18 -26,16C-38,16 -46,14 -46,8z', 'teal',
                    shade=6,
                    over=line('M-30,-16V24M-16,-16V24', 6, 'steel'))
            + piece(oval(22, 0, 17), 'steel', ink=6, shade=5)
            + eye(26, -3, 8, (2, 1)))
weapon('AssaultDrones', mosquito, 8, before=dot(58, 30, 5, 'red', ink=4),
       shot=dot(-8, -6, 28, '#E3F7FF', ink=8)
            + line('M-30,-14H14M-32,2H16M-22,-28V14M-6,-34V20M8,-28V14', 3, shade('steel'))
            + ring(-8, -6, 28, 6, 'red')
            + line('M12,14L44,46', 15)
            + line('M14,16L42,44', 6, 'wood'),
       mosquito=mosquito,
       nose=line('M0,0H46', 14) + line('M2,0H44', 5, 'steel'))

# Rude Llama
llama = (piece('M-22,-34L-26,-62L-10,-48zM14,-36L22,-62L6,-50z', 'cream', ink=6, shade=4,
               over=line('M-22,-58L-18,-42M18,-56L14,-44', 5, 'pink'))
         + piece('M-32,58V0C-34,-20 -30,-46 -4,-48C22,-46 28,-30 30,-16C46,-12 52,4 44,14C36,22 24,20 20,20V58z',
                 'cream', shade=12)
         + piece('M-24,-38C-22,-58 18,-58 18,-38C12,-30 6,-38 0,-32C-8,-38 -16,-30 -24,-38z', 'pink', ink=6, shade=4)
         + dot(30, 0, 12, 'pink', opacity=0.6)
         + dots([(42, -4), (36, -8)], 3)
         + line('M30,12Q40,14 46,8', 5)
         + eye(4, -18, 9, (3, 1))
         + line('M-6,-24Q4,-28 14,-20', 6)
         + piece('M-36,30H24V44H-36z', 'wood', ink=6, shade=4))
weapon('MinigunTurret', llama, 0, 0.96, shot=llama,
       spit=piece('M28,0C16,-16 -8,-18 -20,-10C-34,0 -28,14 -14,14C4,18 18,12 28,0z', 'teal', ink=6, shade=5))

# Night Shift: a bat.
bat = (''.join(piece(f'M{10 * s},2C{18 * s},-24 {34 * s},-36 {56 * s},-36C{50 * s},-24 {54 * s},-14 {60 * s},-2'
                     f'C{48 * s},-4 {42 * s},2 {40 * s},14C{30 * s},6 {22 * s},10 {16 * s},22z',
                     'pink', shade=12)
               for s in (-1, 1))
       + piece('M-22,-36L-10,-22C-4,-24 4,-24 10,-22L22,-36C28,-20 30,-4 28,8C26,30 12,40 0,40C-12,40 -26,30 -28,8'
               'C-30,-4 -28,-20 -22,-36z',
               'pink'))
weapon('Bats',
       bat
       + eye(-12, 0, 11, (3, 2))
       + eye(13, 0, 11, (-3, 2))
       + line('M-22,-14L-6,-8M23,-14L7,-8', 6)
       + fill('M-14,18Q0,28 14,18Q10,30 0,30Q-10,30 -14,18z', INK)
       + fill('M-10,20L-5,29L-1,19zM10,20L5,29L1,19z', '#FFFFFF'),
       shot=line('M-40,-34H40', 13)
            + line('M-40,-34H40', 5, 'wood')
            + at(0, 4,
                 piece('M-24,-34C-30,0 -16,40 0,46C16,40 30,0 24,-34z', 'pink', shade=8)
                 + line('M0,-30V30', 5, shade('pink'))
                 + shut_eyes(0, 22, 14, 4)),
       bat=at(0, 0, bat + eyes(0, 0, 24, 9), scale=0.8))

# Chandelier
def bulb(x, y, size=1.0):
    return at(x, y,
              piece('M-10,6C-18,-8 -14,-24 0,-26C14,-24 18,-8 10,6z', 'cream', ink=5, rim=4, shade=4)
              + outlined('M-8,6H8V14H-8z', 'steel', 5),
              scale=size)


arms = 'M0,18C-30,36 -52,20 -48,2M0,18C30,36 52,20 48,2'
weapon('LightningDrone',
       line('M0,-62V-30', 8)
       + dot(0, -60, 6, 'steel', ink=5)
       + line(arms + 'M0,18V36', 17)
       + line(arms, 6, 'steel')
       + piece('M-16,-28H16L8,-6L18,18L0,34L-18,18L-8,-6z', 'steel', shade=7)
       + piece('M-10,36L0,28L10,36L0,56z', 'purple', ink=6, shade=0)
       + bulb(-48, -10)
       + bulb(48, -10),
       bulb=bulb(0, 8, 1.6))
save('chandelier-chain',
     piece(oval(0, 0, 7, 11), 'steel', ink=5, rim=0, shade=0)
     + line('M0,8V24', 9)
     + line('M0,9V23', 3, 'steel'),
     (-10, -14, 20, 32), repeats=True)
