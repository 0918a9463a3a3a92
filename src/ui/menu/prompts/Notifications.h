#pragma once

namespace GameFlow {

/// The player's answer to the question whether the game may send notifications. Asked only once.
class Notifications {
public:
    /// Remembers that the player has agreed to notifications, but doesn't switch them on yet.
    void EnableNotifications();

    /// Called when the player declines or closes the question. Switches notifications off, or on if the
    /// player has agreed before.
    void SkipNotificationsRequest();

private:
    static void SendNotificationPopupEvent(int value);

    bool _isConfirmed = false;
};

}
