#include "gameflow/AdvertisingNecessaryGameData.h"

#include "gameflow/GameManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

int AdvertisingNecessaryGameData::GetCurrentPlayerLevel() const {
    return ProgressManager::Instance().GetBattleCount();
}

bool AdvertisingNecessaryGameData::IsPersonalDataDeleted() const {
    return GameManager::Instance().IsPersonalDataDeleted();
}

}
