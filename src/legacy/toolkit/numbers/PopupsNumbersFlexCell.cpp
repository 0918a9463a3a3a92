#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"

#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"

namespace GameFlow {

COMPONENT(PopupsNumbersFlexCell)

void PopupsNumbersFlexCell::RefreshCellSize() {
    cell->SetSizeValue(charWidth * float(textMesh->GetText().size()));
    layouter->UpdateLayout();
    if (!generalLayouter || !generalCell)
        return;
    generalCell->SetSizeValue(cell->GetSizeValue() + pictureCell->GetReceivedRect().width);
    generalLayouter->UpdateLayout();
}

}
