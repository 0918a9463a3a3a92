#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"

#include "legacy/toolkit/GUILayoutCell.h"

namespace GameFlow {

COMPONENT(PopupsNumbersFlexCell)

float PopupsNumbersFlexCell::GetSizeBeside() const {
    return pictureCell->GetReceivedRect().width;
}

}
