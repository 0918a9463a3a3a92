#pragma once

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

namespace GameFlow {

/// Shows an amount of money, and makes its cell as wide as the number, but not wider than `room`. The cell
/// has space for at least fewestDigits and at most mostDigits. See MoneyPlates.yaml.
void ShowAmount(int amount, Text& label, GUILayoutCell& cell, GUILayouter& layouter,
                const GUILayoutCell& room, int fewestDigits = 4, int mostDigits = 10);

}
