#pragma once

namespace GameFlow {

/// What advertising has to know of the player.
class IAdvertisingNecessaryInfo {
public:
    virtual ~IAdvertisingNecessaryInfo() = default;
    virtual int GetCurrentPlayerLevel() const = 0;
    virtual bool IsPersonalDataDeleted() const = 0;
};

}
