#!/usr/bin/env python3
"""Lists the includes in src/ that point from a lower folder to a higher one, and fails if there are more than allowed.

A folder may include and call only lower folders. It reports to higher folders by events.
"""
import pathlib, re, sys

sys.dont_write_bytecode = True
sys.path.insert(0, str(pathlib.Path(__file__).parents[1]))
from words import read_words

FLOORS = ["engine", "foundation", "services", "ads", "online", "legacy", "progress", "tutorial", "gameflow", "battle",
          "ui", "devtools", "app", "unused"]  # The folders of src/, from the lowest to the highest.
ALLOWED = 36  # The number of includes that may point upwards. Reduce it when there are fewer.

read_words(__doc__)
source = pathlib.Path(__file__).parents[2] / "src"
upwards = []
for path in sorted(source.rglob("*.*")):
    file = path.relative_to(source)
    for included in re.findall(r'^#include "((%s)/.+)"' % "|".join(FLOORS), path.read_text(), re.M):
        if FLOORS.index(included[1]) > FLOORS.index(file.parts[0]):
            upwards.append(f"{file} -> {included[0]}")
print(*upwards, f"{len(upwards)} includes point upwards, {ALLOWED} are allowed", sep="\n")
sys.exit(len(upwards) > ALLOWED)
