#pragma once

#include "ads/IAdvertisingNecessaryInfo.h"

namespace GameFlow {

/// For advertising, somebody's level is the number of battles.
class AdvertisingNecessaryGameData : public IAdvertisingNecessaryInfo {
public:
    int GetCurrentPlayerLevel() const override;
    bool IsPersonalDataDeleted() const override;
};

}
