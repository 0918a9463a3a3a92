#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"

#include "legacy/toolkit/GUILayoutCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(PopupsNumbersFlexCell)

// Returns the width of the picture beside the number. Before the first layout, its cell has no rectangle yet.
float PopupsNumbersFlexCell::GetSizeBeside() const {
    return std::max(pictureCell->GetReceivedRect().width, pictureCell->GetLength(0, 0, 0));
}

}
