#pragma once

#include "foundation/windows/buttons/ButtonWithTextAndImage.h"

namespace GameFlow {

/// A button with everything. It clicks on every release, also after a press that didn't count.
class UniversalButton : public ButtonWithTextAndImage {
    FIELDS(UniversalButton, ButtonWithTextAndImage, notification, disableOnClickEvent)

public:
    Ref<SceneObject> notification;
    bool disableOnClickEvent = false;

    void OnPointerUp(const Touch& touch) override;
    virtual void SetActiveNotification(bool active);
};

}
