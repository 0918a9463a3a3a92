/*
 * Reports the battle count of ProgressManager as the player's level. The handlers for level
 * changes and privacy requests capture this object by its bare pointer, so the destructor removes
 * them; otherwise a later event would call into a destroyed object.
 */
#include "gameflow/AdvertisingNecessaryGameData.h"

#include "foundation/events/EventDispatcher.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

AdvertisingNecessaryGameData::~AdvertisingNecessaryGameData() {
    ProgressManager::OnLevelNumberCnahged.RemoveAll(this);
    // The token is empty if nothing was subscribed.
    if (_privacySubscription)
        EventDispatcher::Unsubscribe(_privacySubscription);
}

void AdvertisingNecessaryGameData::InitListeners() {
    _privacySubscription = EventDispatcher::Subscribe<PrivacyPersonalDataDeletingDetected>(
        [this](const PrivacyPersonalDataDeletingDetected&) { OnPersonalDataDeletingDetect(); });
    ProgressManager::OnLevelNumberCnahged.Add(this, [this](int level) { OnPlayerLevelUpdate(level); });
}

int AdvertisingNecessaryGameData::GetCurrentPlayerLevel() const {
    return ProgressManager::Instance().GetBattleCount();
}

}
