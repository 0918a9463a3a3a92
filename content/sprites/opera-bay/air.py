"""The background of Opera Bay: bright southern noon, and an opera house of half-open sunshades."""
from ground import *

horizon = '#FFF6DA'
save_sky('opera-bay-sky', '#36B5E8', '#A2E6F0', horizon)

far = Layer(horizon, -260, 0.38)
far.fill(wave(-120, 34, 1000, phase=3, foot=0), '#C9ECEA')
far.fill(wave(-70, 18, 700, phase=1, foot=0), '#A9DCE4')
for x, size in ((-820, 1.0), (540, 0.8), (1080, 1.2)):  # Sailing boats far away.
    far.fill(f'M{x},{-90 - 90 * size}L{x + 60 * size},-90H{x}z', '#FFFFFF')
    far.fill(f'M{x - 8},{-90 - 70 * size}L{x - 40 * size},-90H{x - 8}z', '#F2D3C0')
far.save('opera-bay-far', density=0.35)

opera = Layer(horizon, -480, 0.17)
opera.fill('M-430,0V-70H430V0z', '#F0D9A6')
opera.fill('M-430,0V-24H430V0z', '#D9B78E')
# The opera house: half-open sunshades, the largest in the middle.
for x, size, lean in ((-300, 0.62, -20), (300, 0.62, 20), (-160, 0.84, -12), (166, 0.84, 12), (0, 1.15, 0)):
    def put(*points):
        turn = lean * pi / 180
        return [(x + size * (a * cos(turn) - b * sin(turn)), -60 + size * (a * sin(turn) + b * cos(turn))) for a, b in points]

    tip, *edge = put((0, -340), (-150, -40), (-92, 0), (-30, -26), (32, -26), (94, 0), (150, -40))
    for i, (a, b) in enumerate(zip(edge, edge[1:])):
        mid = ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 16 * size)
        side_a, side_b = ((tip[0] + 2.2 * p[0]) / 3.2 + (p[0] - x) * 0.16 for p in (a, b))
        opera.fill(f'M{tip[0]:.0f},{tip[1]:.0f}Q{side_a:.0f},{(tip[1] + a[1]) / 2 - 20:.0f} {a[0]:.0f},{a[1]:.0f}'
                   f'Q{mid[0]:.0f},{mid[1]:.0f} {b[0]:.0f},{b[1]:.0f}'
                   f'Q{side_b:.0f},{(tip[1] + b[1]) / 2 - 20:.0f} {tip[0]:.0f},{tip[1]:.0f}z',
                   ('#9FE0D6', '#FFFFFF', '#CDF3E4', '#FFFFFF', '#72C6CC')[i])
    opera.line(f'M{tip[0]:.0f},{tip[1] - 22 * size:.0f}L{tip[0]:.0f},{tip[1]:.0f}', 9 * size, '#D9B78E')
opera.save('opera-bay-landmark')

walls = Layer(horizon, -500, 0.17)
for side in (-1, 1):
    def edge_of(*points):
        return polygon(*((x * side, y) for x, y in points))

    cliff = edge_of((1440, 0), (1440, -470), (1300, -486), (1180, -460), (1060, -470), (1000, -400), (920, -360),
                    (880, -250), (800, -210), (760, -90), (690, -40), (690, 0))
    walls.fill(cliff, '#FBECC4')
    walls.fill(edge_of((1060, -470), (1060, -360), (980, -280), (970, -160), (880, -60), (870, 0), (600, 0),
                       (600, -500)),
               '#E2C69A', inside=cliff)
    walls.fill(edge_of((1440, -330), (600, -310), (600, -290), (1440, -304))
               + edge_of((1440, -180), (600, -160), (600, -142), (1440, -158)),
               '#FFFBEA', inside=cliff)
    for x, y, color in ((1290, -486, '#FF9E8A'), (1200, -464, '#7FC9E0'), (1110, -468, '#FFD070')):  # Bathing huts.
        walls.fill(f'M{x * side - 30},{y + 12}V{y - 44}L{x * side},{y - 78}L{x * side + 30},{y - 44}V{y + 12}z', color)
        walls.fill(f'M{x * side - 10},{y + 12}V{y - 30}H{x * side + 10}V{y + 12}z', '#FFF6DA')
        walls.fill(f'M{x * side - 38},{y - 40}L{x * side},{y - 84}L{x * side + 38},{y - 40}L{x * side},{y - 66}z', '#FFFFFF')
    steps = ''.join(f'L{(1010 - 26 * i) * side},{-390 + 38 * i}L{(1010 - 26 * i) * side},{-352 + 38 * i}' for i in range(9))
    walls.line(f'M{1040 * side},-390{steps}', 8, '#C79F7A')
walls.save_halves('opera-bay-walls')

low = Layer(horizon, -130, 0.05, below=40)
low.fill(wave(-90, 6, 520), '#6FD6DA')
low.fill(wave(-48, 8, 420, phase=2), '#45BFD2')
low.fill(wave(-4, 9, 360, phase=4), '#3DB4D0')
low.line('M-1250,-68h100M-780,-62h70M-300,-70h120M180,-62h80M640,-70h120M1080,-64h90M-1000,-24h130M-500,-18h90'
         'M20,-26h140M480,-18h90M900,-26h130',
         7, '#E6FBF7')
low.save('opera-bay-low')

save_soil('opera-bay-soil', '#FFD070', '#A83A6A')
rim_colors = ('#58D6A0', '#1F9E8C', '#C8FFD8')
save_cliff('opera-bay-cliff', '#F2A97A', '#6A2A8E', rim_colors)
save_rim('opera-bay-rim', rim_colors,
         [(40, 34), (26, 50), (34, 32), (50, 44), (30, 34), (30, 54)] * 2,
         '#C87A3C')
