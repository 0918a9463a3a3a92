#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

/// Tells advertising the player's level, and whether the player's personal data was deleted.
class IAdvertisingNecessaryInfo {
public:
    engine::Event<> OnPersonalDataDeletingDetect;
    engine::Event<int> OnPlayerLevelUpdate;

    virtual ~IAdvertisingNecessaryInfo() = default;
    virtual int GetCurrentPlayerLevel() const = 0;  ///< The number of battles so far.
    virtual bool IsPersonalDataDeleted() const = 0;
};

}
