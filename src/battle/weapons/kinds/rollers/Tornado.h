#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class TornadoEmpty;

/// A projectile that starts a tornado (TornadoEmpty) near the place where it lands.
class Tornado : public WeaponGeneral {
    FIELDS(Tornado, WeaponGeneral, tornadoTemplate, startSpawnOffset)

public:
    static constexpr float TORNADO_INSTANTIATE_OFFSET = 50;  ///< Height at which the tornado starts.

    Tornado() { actionType = WeaponActionType::Physic; }

    Template<TornadoEmpty> tornadoTemplate;
    /// The tornado starts this many surface points beyond the landing place, seen from the owner.
    int startSpawnOffset = 2;

    void PhysicActivity() override;
};

}
