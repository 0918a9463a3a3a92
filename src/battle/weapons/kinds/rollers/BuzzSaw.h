#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// Rolls through everybody, and bumps each of them once.
class BuzzSaw : public HeavyRoller {
    FIELDS(BuzzSaw, HeavyRoller)

protected:
    void OnCollision(Tank& tank) override;

private:
    std::vector<Ref<Tank>> _damagetTanks;
};

}
