#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

class DailyGiftCellBase;
class GUILayoutCell;

/// Shows the daily gifts of an event.
class GUIEventDailyGiftPopupBase : public GUIPopup {
    FIELDS(GUIEventDailyGiftPopupBase, GUIPopup, cellTemplate, giftsRootLayout, beforeClosePopupDelay)

public:
    static constexpr const char* FLEX_CELLS_NAME = "__FlexSpace";

    Template<DailyGiftCellBase> cellTemplate;
    Ref<SceneObject> giftsRootLayout;
    float beforeClosePopupDelay = 1;  ///< Seconds from the claim of a gift until the popup closes.

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show() override;
    void Hide() override;

    /// Adds an empty cell that takes a share of the spare room between the gifts.
    GUILayoutCell& CreateFlexCell();

    void OnEnable() override;
    void OnDisable() override;

private:
    void InitializeGiftSequence();
    void ClearGiftCells();
    void CloseAfterClaim();
};

/// The popup with the daily gifts of Halloween.
class GUIHelloweenDailyGiftPopup : public GUIEventDailyGiftPopupBase {
    FIELDS(GUIHelloweenDailyGiftPopup, GUIEventDailyGiftPopupBase)
};

}
