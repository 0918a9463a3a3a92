#pragma once

#include "foundation/windows/buttons/ButtonWithTextAndImage.h"

namespace GameFlow {

/// A button with text, picture and badge. Raises onClick at each release, even if the press was ignored,
/// unless disableOnClickEvent is true.
class UniversalButton : public ButtonWithTextAndImage {
    FIELDS(UniversalButton, ButtonWithTextAndImage, notification, disableOnClickEvent)

public:
    Ref<SceneObject> notification;
    bool disableOnClickEvent = false;

    void OnPointerUp(const Touch& touch) override;
    virtual void SetActiveNotification(bool active);
};

}
