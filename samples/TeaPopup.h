#pragma once

#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

/// An example of a popup: a button pours tea. Its template is TeaPopup.yaml. To open it, call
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
