#pragma once

#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

/// Shows how a popup is made: it pours tea. Its look stands in TeaPopup.yaml, and it opens with
///
///     UiManager::Instance().Get<TeaPopup>().Show("thirst");
class TeaPopup : public Popup {
    FIELDS(TeaPopup, Popup, cups, pour)

public:
    Ref<Text> cups;
    Ref<SimpleButton> pour;

    void OnCreate() override;

private:
    void Pour();

    int _cupCount = 0;
};

}
