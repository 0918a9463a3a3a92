#pragma once

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

namespace GameFlow {

/// Shows an amount of money in a cell that is as wide as the number needs, as far as there is room. The
/// templates are in MoneyPlates.yaml.
void ShowAmount(int amount, Text& label, GUILayoutCell& cell, GUILayouter& layouter,
                const GUILayoutCell& room, int fewestDigits = 4, int mostDigits = 10);

}
