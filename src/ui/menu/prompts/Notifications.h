#pragma once

namespace GameFlow {

/// The player's answer to the question whether the device may show notifications. The question is asked only
/// once.
class Notifications {
public:
    /// Remembers that the player has agreed to notifications, but doesn't switch them on yet.
    void EnableNotifications();

    /// Called when the player declines or closes the question about notifications. Switches them off, or on
    /// if the player has agreed before.
    void SkipNotificationsRequest();

private:
    static void SendNotificationPopupEvent(int value);

    bool _isConfirmed = false;
};

}
