#include "progress/NotificationManager.h"

#include "engine/device/Device.h"

namespace GameFlow {

COMPONENT(NotificationManager)

void NotificationManager::EnableNotifications() {
    _isEnabled = true;
}

void NotificationManager::DisableNotifications() {
    _isEnabled = false;
    Device::Get().notices.CancelAll();
}

}
