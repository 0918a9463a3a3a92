#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

/// Tells advertising the player's level, which is the number of battles so far, and whether the player's
/// personal data was deleted.
class IAdvertisingNecessaryInfo {
public:
    engine::Event<> OnPersonalDataDeletingDetect;
    engine::Event<int> OnPlayerLevelUpdate;

    virtual ~IAdvertisingNecessaryInfo() = default;
    virtual int GetCurrentPlayerLevel() const = 0;
    virtual bool IsPersonalDataDeleted() const = 0;
};

}
