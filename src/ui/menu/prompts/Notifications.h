#pragma once

namespace GameFlow {

/// What the player has answered to the question for messages. It is asked only once.
class Notifications {
public:
    void EnableNotifications();

    /// Closing the question means no, unless the answer was yes before.
    void SkipNotificationsRequest();

private:
    static void SendNotificationPopupEvent(int value);

    bool _isConfirmed = false;
};

}
