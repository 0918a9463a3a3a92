"""The background of Wobbly Wharf: a pale morning, and a freighter with far too much cargo."""
import re

from ground import *

horizon = '#FFF4DE'
save_sky('wobbly-wharf-sky', '#86BEDD', '#CFE8E6', horizon)

far = Layer(horizon, -300, 0.38)
far.fill(wave(-150, 24, 1100, phase=2, foot=0), '#D3DDDD')
# Lighthouses and chimneys on the opposite shore.
for x, height in ((-1180, 250), (-760, 210), (820, 230), (1230, 270)):
    far.fill(f'M{x},0L{x + 8},{-height}H{x + 34}L{x + 42},0z', '#C3D0D6')
    far.fill(f'M{x + 2},{-height}H{x + 40}V{-height - 24}H{x + 2}z', '#E9BFB4')
far.save('wobbly-wharf-far', density=0.35)

ship = Layer(horizon, -520, 0.2)
chance = random.Random(3)
colors = (('#E9A08F', '#CE8089'), ('#F2CF8A', '#DBAC7E'), ('#9CC9C9', '#7FA9BE'), ('#AFC6DC', '#8FA7CB'), ('#C9B0D8', '#A98FC4'))
for row in range(5):
    for column in range(6 - row // 2):
        x, y = -250 + column * 92 + chance.randint(-8, 8) + row * 12, -196 - row * 56
        lit_color, dark = colors[(row * 2 + column) % 5]
        ship.fill(f'M{x},{y}h88v54h-88z', lit_color)
        ship.fill(f'M{x + 66},{y}h22v54h-22z', dark)
        ship.line(f'M{x + 18},{y + 12}v30M{x + 40},{y + 12}v30', 5, dark)
ship.fill('M250,-150V-330H370V-150z', '#FFF3E2')
ship.fill('M340,-150V-330H370V-150z', '#D9D3D8')
ship.fill('M262,-306H330V-276H262zM262,-250H330V-226H262z', '#8FA7CB')
ship.fill('M286,-330V-396H330V-330z', '#E9A08F')
hull = 'M-420,-150H430L380,0H-330Q-390,-60 -420,-150z'
ship.fill(hull, '#AFC6DC')
ship.fill('M-420,-150H430L424,-124H-414zM-330,0Q-360,-30 -380,-60H404L380,0z', '#8FA7CB', inside=hull)
ship.save('wobbly-wharf-landmark')

walls = Layer(horizon, -560, 0.2)
for side in (-1, 1):
    def m(path):
        return ''.join(part if i % 2 == 0 else f'{int(part) * side}' for i, part in enumerate(re.split(r'\{(-?\d+)\}', path)))

    walls.fill(m('M{1440},0V-360L{1330},-420L{1220},-360V0z') + m('M{1230},0V-300L{1120},-356L{1010},-300V0z'), '#DE9F8A')
    walls.fill(m('M{1220},0V-360L{1250},-376V0z') + m('M{1010},0V-300L{1040},-316V0z'), '#BD7C82')
    for x in (1400, 1330, 1190, 1120):
        for y in (-300, -210, -120):
            walls.fill(box(x * side - 17, y, 34, 50, 10), '#FFE9B8')
    # An old crane.
    walls.line(m('M{960},0V-500M{880},0V-500M{960},0L{880},-120L{960},-240L{880},-360L{960},-480'), 15, '#E8B45F')
    walls.line(m('M{1060},-470L{600},-520M{920},-560L{600},-520M{920},-560L{1060},-470'), 15, '#E8B45F')
    walls.line(m('M{650},-514V-380'), 6, '#8F7A9C')
    walls.fill(m('M{610},-380H{690}V-326H{610}z'), '#9CC9C9')
walls.save_halves('wobbly-wharf-walls')

low = Layer(horizon, -130, 0.05, below=40)
low.fill(wave(-92, 7, 460), '#9FD6D4')
low.fill(wave(-52, 8, 380, phase=2), '#7CC0C8')
low.fill(wave(-8, 9, 330, phase=4), '#5FA8BC')
low.line('M-1200,-70h90M-700,-64h60M-220,-72h110M260,-62h70M720,-72h120M1150,-64h80M-980,-26h120M-420,-22h80M80,-28'
         'h130M560,-20h90M960,-28h120',
         7, '#D9F2EC')
low.save('wobbly-wharf-low')

save_soil('wobbly-wharf-soil', '#B9855C', '#4A2A7A')
rim_colors = ('#F6C67C', '#C17F45', '#FFEDBE')
save_cliff('wobbly-wharf-cliff', '#7FB4C8', '#2C1D74', rim_colors)
save_rim('wobbly-wharf-rim', rim_colors,
         [(70, 46), (70, 40), (70, 48), (70, 42), (70, 46), (70, 38)],
         '#5E3D5C', soft=False,
         marks=''.join(line(f'M{70 * i},20V60', 5, '#C17F45') + dots([(70 * i + 14, 30), (70 * i + 56, 30)], 3.5)
                       for i in range(7)))
