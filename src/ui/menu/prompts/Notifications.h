#pragma once

namespace GameFlow {

/// What the player has answered to the question for messages. It is asked only once.
class Notifications {
public:
    /// Leaves the switch of the settings as it is,
    void EnableNotifications();

    /// which closing the question turns off, or on if the answer was yes before.
    void SkipNotificationsRequest();

private:
    static void SendNotificationPopupEvent(int value);

    bool _isConfirmed = false;
};

}
