/*
 * Empties the bar on creation, and on tablets scales the cell's current size by 1.3, so 100
 * becomes 130.
 */
#include "ui/legacy/GUILoaderProgressBar.h"

#include "gameflow/GUIManager.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/SpriteProgressBar.h"

namespace GameFlow {

COMPONENT(GUILoaderProgressBar)

void GUILoaderProgressBar::OnCreate() {
    if (GUIManager::IsTablet())
        loaderBottomOffsetCell->SetSizeValue(loaderBottomOffsetCell->GetSizeValue() * TABLET_MULTIPLIER);
    progressBar->SetFillAmount(0);
}

}
