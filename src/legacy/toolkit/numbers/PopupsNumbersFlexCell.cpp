#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"

#include "legacy/toolkit/GUILayoutCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(PopupsNumbersFlexCell)

// Before the first layout, the cell of the picture has no rectangle yet.
float PopupsNumbersFlexCell::GetSizeBeside() const {
    return std::max(pictureCell->GetReceivedRect().width, pictureCell->GetLength(0, 0, 0));
}

}
