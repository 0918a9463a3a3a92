#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

/// What advertising has to know about the player.
class IAdvertisingNecessaryInfo {
public:
    engine::Event<> OnPersonalDataDeletingDetect;
    engine::Event<int> OnPlayerLevelUpdate;

    virtual ~IAdvertisingNecessaryInfo() = default;
    virtual int GetCurrentPlayerLevel() const = 0;
    virtual bool IsPersonalDataDeleted() const = 0;
};

}
