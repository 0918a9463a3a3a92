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
# How many includes of each folder may point upwards. Reduce a number when there are fewer.
ALLOWED = {"ads": 5, "battle": 3, "foundation": 1, "gameflow": 7, "online": 1, "progress": 16, "services": 3}

read_words(__doc__)
source = pathlib.Path(__file__).parents[2] / "src"
upwards = {floor: [] for floor in FLOORS}
for path in sorted(source.rglob("*.*")):
    file = path.relative_to(source)
    for included in re.findall(r'^#include "((%s)/.+)"' % "|".join(FLOORS), path.read_text(), re.M):
        if FLOORS.index(included[1]) > FLOORS.index(file.parts[0]):
            upwards[file.parts[0]].append(f"{file} -> {included[0]}")
crowded = [floor for floor in FLOORS if len(upwards[floor]) > ALLOWED.get(floor, 0)]
print(*(include for floor in crowded or FLOORS for include in upwards[floor]), sep="\n")
if crowded:
    sys.exit(f"\nOne of these includes is new.\n\n{__doc__}From the lowest to the highest: {', '.join(FLOORS)}")
