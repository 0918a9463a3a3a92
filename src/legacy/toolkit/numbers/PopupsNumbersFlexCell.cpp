#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"

#include "legacy/toolkit/GUILayoutCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(PopupsNumbersFlexCell)

// The first time nothing is laid out yet.
float PopupsNumbersFlexCell::GetSizeBeside() const {
    return std::max(pictureCell->GetReceivedRect().width, pictureCell->GetLength(0, 0, 0));
}

}
