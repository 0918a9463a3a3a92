"""Stones in the soil of all grounds. They are half transparent, so that they suit soil of any colour."""
import random

from kit import *

chance = random.Random(2)
for number in range(1, 7):
    r, color = (34, 28, 23, 30, 25, 19)[number - 1], '#FFFFFF' if number < 3 else INK
    flat = r * chance.uniform(0.52, 0.68)
    stone = (f'M{-r},0Q{-r},{-flat:.1f} {-r * 0.2:.1f},{-flat:.1f}Q{r},{-flat:.1f} {r},{r * 0.1:.1f}'
             f'Q{r * 0.8:.1f},{flat:.1f} 0,{flat:.1f}Q{-r},{flat:.1f} {-r},0z')
    save(f'soil-stone-{number}', fill(stone, color, 0.2 if number < 3 else 0.28) + at(0, -r * 0.12, fill(stone, '#FFFFFF', 0.12), scale=0.76), (-36, -26, 72, 52), (0, 0), density=0.7)
