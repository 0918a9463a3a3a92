#pragma once

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

namespace GameFlow {

/// Shows an amount of money in a cell as wide as the number, if there is room. See MoneyPlates.yaml.
void ShowAmount(int amount, Text& label, GUILayoutCell& cell, GUILayouter& layouter,
                const GUILayoutCell& room, int fewestDigits = 4, int mostDigits = 10);

}
