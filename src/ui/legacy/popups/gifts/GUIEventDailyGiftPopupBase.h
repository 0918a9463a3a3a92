#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

class DailyGiftCellBase;
class GUILayoutCell;

/// The gifts that an event has for each of its days.
class GUIEventDailyGiftPopupBase : public GUIPopup {
    FIELDS(GUIEventDailyGiftPopupBase, GUIPopup, cellTemplate, giftsRootLayout, beforeClosePopupDelay)

public:
    static constexpr const char* FLEX_CELLS_NAME = "__FlexSpace";

    Template<DailyGiftCellBase> cellTemplate;
    Ref<SceneObject> giftsRootLayout;
    float beforeClosePopupDelay = 1;  ///< Seconds after a claim.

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

/// That of Halloween.
class GUIHelloweenDailyGiftPopup : public GUIEventDailyGiftPopupBase {
    FIELDS(GUIHelloweenDailyGiftPopup, GUIEventDailyGiftPopupBase)
};

}
