#pragma once

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

namespace GameFlow {

/// Shows an amount on a plate of MoneyPlates.yaml. The plate is as wide as the number needs, as far as there
/// is room.
void ShowAmount(int amount, Text& label, GUILayoutCell& cell, GUILayouter& layouter,
                const GUILayoutCell& room, int fewestDigits = 4, int mostDigits = 10);

}
