#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// A button with a badge that can be shown or hidden.
class ButtonWithNotification : public SimpleButton {
    FIELDS(ButtonWithNotification, SimpleButton, notification)

public:
    Ref<SceneObject> notification;

    void SetActiveNotification(bool active) { notification->SetActive(active); }
};

}
