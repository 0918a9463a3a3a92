#pragma once

namespace GameFlow {

/// The player's answer to the question whether the game may send notifications. Asked only once.
class Notifications {
public:
    /// Remembers that the player has agreed. Notifications are on from the start, so nothing has to be
    /// switched on.
    void EnableNotifications();

    /// Called when the player declines or closes the question. Switches notifications off, or on if the
    /// player has agreed before.
    void SkipNotificationsRequest();

private:
    static void SendNotificationPopupEvent(int value);

    bool _isConfirmed = false;
};

}
