/*
 * Keeps a copy of the player's setting, which PlayVibration checks on each call. OnCreate takes it
 * from ProgressManager, and SetIsEnabledVibration writes both; a change made only in
 * ProgressManager goes unnoticed here.
 */
#include "progress/VibrationManager.h"

#include "engine/device/Device.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(VibrationManager)

void VibrationManager::OnCreate() {
    SingletonComponent::OnCreate();
    _vibrationEnabled = ProgressManager::Instance().IsEnabledVibration;
}

void VibrationManager::SetIsEnabledVibration(bool isEnabled) {
    _vibrationEnabled = isEnabled;
    ProgressManager::Instance().IsEnabledVibration = isEnabled;
}

void VibrationManager::PlayVibration(Haptic kind) const {
    if (_vibrationEnabled)
        Device::Get().haptics.Play(kind);
}

}
