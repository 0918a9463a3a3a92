"""The background of Lantern Street: an early evening in rose and gold, and a gate with a double curved roof."""
from ground import *

horizon = '#FFF2D0'
save_sky('lantern-street-sky', '#8FA4EC', '#F6C9D8', horizon)

far = Layer(horizon, -330, 0.4)
chance = random.Random(7)
x = LEFT
while x < RIGHT:  # The roofs of the old town.
    width, height = chance.randint(90, 170), chance.randint(130, 260)
    far.fill(f'M{x},0V{-height}H{x + width}V0z', '#F0CBD3' if chance.random() < 0.5 else '#EAC0CE')
    far.fill(f'M{x - 24},{-height + 10}Q{x + 10},{-height - 6} {x + width / 2},{-height - 50}'
             f'Q{x + width - 10},{-height - 6} {x + width + 24},{-height + 10}z',
             '#DDAFC4')
    x += width - 14
far.save('lantern-street-far', density=0.35)


def roof(layer, y, half, color, dark):
    layer.fill(f'M{-half - 60},{y + 20}Q{-half},{y + 16} {-half * 0.6},{y - 46}H{half * 0.6}'
               f'Q{half},{y + 16} {half + 60},{y + 20}Q{half + 30},{y + 44} {half - 20},{y + 46}H{-half + 20}'
               f'Q{-half - 30},{y + 44} {-half - 60},{y + 20}z',
               color)
    layer.fill(f'M{-half + 20},{y + 46}H{half - 20}V{y + 30}H{-half + 20}z', dark)


gate = Layer(horizon, -470, 0.23)
for x in (-230, -110, 78, 198):
    gate.fill(f'M{x},0V-330H{x + 34}V0z', '#E59AA6')
    gate.fill(f'M{x + 20},0V-330H{x + 34}V0z', '#C97F9C')
    gate.fill(f'M{x - 10},0V-30H{x + 44}V0z', '#D593B4')
gate.fill('M-270,-300H270V-264H-270z', '#EFB2B4')
gate.fill('M-120,-262H120V-196H-120z', '#FFD98A')
gate.line('M-80,-229H-50M-20,-229H20M50,-229H80', 12, '#D593B4')
roof(gate, -330, 290, '#B98AC8', '#8F6BB0')
gate.fill('M-120,-372H120V-340H-120z', '#EFB2B4')
roof(gate, -410, 170, '#B98AC8', '#8F6BB0')
gate.save('lantern-street-landmark')

walls = Layer(horizon, -560, 0.2)
for side in (-1, 1):
    for x, width, height, color, dark in ((1250, 190, 530, '#E9A79B', '#C9838F'),
                                          (1080, 176, 450, '#E3B98F', '#C4938C'),
                                          (930, 156, 500, '#E59AA0', '#C2788F'),
                                          (800, 134, 350, '#D8A6C4', '#B183B0'),
                                          (690, 112, 250, '#E3B98F', '#C4938C')):
        left = x if side > 0 else -x - width
        walls.fill(f'M{left},0V{-height}h{width}V0z', color)
        inner = left if side > 0 else left + width - 34
        walls.fill(f'M{inner},0V{-height}h34V0z', dark)
        walls.fill(f'M{left - 22},{-height + 8}Q{left + width / 2},{-height - 20} {left + width + 22},{-height + 8}'
                   f'L{left + width - 4},{-height - 30}H{left + 4}z',
                   '#8F6BB0')
        for row in range(height // 84):
            for column in range(2):
                walls.fill(box(left + 42 + column * (width - 74) // 2, -height + 34 + row * 84, 28, 44, 8),
                           '#FFE6A0' if (row + column + x) % 3 else '#B183B0')
    # Washing and lanterns hang across the street.
    walls.line(f'M{690 * side},-230Q{570 * side},-150 {460 * side},-216', 5, '#8F6BB0')
    for x, y, color in ((640, -196, '#FF8F7E'), (580, -176, '#FFD98A'), (520, -186, '#FF8F7E')):
        walls.fill(oval(x * side, y + 20, 20, 17), color)
walls.save_halves('lantern-street-walls', density=0.45)

low = Layer(horizon, -200, 0.075, below=40)
woods(low, -92, 40, ('#F6D98A', '#E9BC72'), seed=8)
woods(low, -26, 52, ('#EDB766', '#D8936A'), seed=9)
low.save('lantern-street-low', density=0.45)

save_soil('lantern-street-soil', '#C9505C', '#3F1A78')
rim_colors = ('#FFC93F', '#E07F2C', '#FFF4A6')
save_cliff('lantern-street-cliff', '#D9858A', '#3F1A78', rim_colors)
save_rim('lantern-street-rim', rim_colors,
         [(28, 34), (32, 52), (28, 36), (32, 48), (28, 32), (32, 56), (30, 38)] * 2,
         '#8A2A5A',
         marks=''.join(fill(f'M{x},34q10,-14 20,0q-10,4 -20,0z', '#FFE27A') for x in range(14, 420, 58)))
