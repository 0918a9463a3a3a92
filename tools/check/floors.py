#!/usr/bin/env python3
"""Lists includes that run up the house, and fails when there are more than before.
Calls go down; what happens below is told upwards by events."""
import pathlib, re, sys

sys.dont_write_bytecode = True
sys.path.insert(0, str(pathlib.Path(__file__).parents[1]))
from words import read_words

FLOORS = ["engine", "foundation", "services", "ads", "online", "legacy", "progress", "tutorial", "gameflow", "battle",
          "ui", "devtools", "app", "unused"]  # From the ground up.
ALLOWED = 36  # Lower it when there are fewer.

read_words(__doc__)
source = pathlib.Path(__file__).parents[2] / "src"
upwards = []
for path in sorted(source.rglob("*.*")):
    file = path.relative_to(source)
    for included in re.findall(r'^#include "((%s)/.+)"' % "|".join(FLOORS), path.read_text(), re.M):
        if FLOORS.index(included[1]) > FLOORS.index(file.parts[0]):
            upwards.append(f"{file} -> {included[0]}")
print(*upwards, f"{len(upwards)} includes run upwards, {ALLOWED} may", sep="\n")
sys.exit(len(upwards) > ALLOWED)
