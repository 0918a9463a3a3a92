/*
 * Lets a popup list the daily gifts as cells made from a template and react to a claim; the
 * Helloween variant adds no behaviour of its own, just a separate type.
 */
#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

class DailyGiftCellBase;

class GUIEventDailyGiftPopupBase : public GUIPopup {
    FIELDS(GUIEventDailyGiftPopupBase, GUIPopup, cellTemplate, giftsRootLayout, beforeClosePopupDelay)

public:
    Template<DailyGiftCellBase> cellTemplate;
    // Parent of the cells. Its children are destroyed when the popup is disabled.
    Ref<SceneObject> giftsRootLayout;
    float beforeClosePopupDelay = 1;  ///< Seconds from the claim of a gift until the popup closes.

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show() override;
    void Hide() override;

    void OnEnable() override;
    void OnDisable() override;

private:
    void InitializeGiftSequence();
    void ClearGiftCells();
    void CloseAfterClaim();
};

class GUIHelloweenDailyGiftPopup : public GUIEventDailyGiftPopupBase {
    FIELDS(GUIHelloweenDailyGiftPopup, GUIEventDailyGiftPopupBase)
};

}
