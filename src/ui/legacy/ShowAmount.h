#pragma once

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

namespace GameFlow {

/// Writes an amount on a plate of MoneyPlates.yaml, which grows and shrinks with it as far as there is room.
void ShowAmount(int amount, Text& label, GUILayoutCell& cell, GUILayouter& layouter,
                const GUILayoutCell& room, int fewestDigits = 4, int mostDigits = 10);

}
