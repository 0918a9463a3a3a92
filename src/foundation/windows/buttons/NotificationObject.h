#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A badge on a button. It has a still version, and one with an effect for something new.
class NotificationObject : public Component {
    FIELDS(NotificationObject, Component, staticNotificationObject, particleObject)

public:
    Ref<SceneObject> staticNotificationObject;
    Ref<SceneObject> particleObject;

    void SetStateNotification(bool state, bool withEffect);
};

}
