#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A badge on a button. It can sparkle when there is something that the player doesn't know yet.
class NotificationObject : public Component {
    FIELDS(NotificationObject, Component, staticNotificationObject, particleObject)

public:
    Ref<SceneObject> staticNotificationObject;
    Ref<SceneObject> particleObject;

    void SetStateNotification(bool state, bool withEffect);
};

}
