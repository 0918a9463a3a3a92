#pragma once

#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Plans what the phone tells the player while the game is closed.
class NotificationManager : public SingletonComponent<NotificationManager> {
    FIELDS(NotificationManager, SingletonComponent<NotificationManager>)

public:
    bool IsNotificationsEnabled() const { return _isEnabled; }
    void EnableNotifications();

    /// Also takes back what is planned.
    void DisableNotifications();

private:
    Saved<bool> _isEnabled{"Notification", true};
};

}
