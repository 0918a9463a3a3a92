#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class TornadoEmpty;

/// Sets down a tornado, a little farther away from its owner than where it has landed.
class Tornado : public WeaponGeneral {
    FIELDS(Tornado, WeaponGeneral, tornadoTemplate, startSpawnOffset)

public:
    static constexpr float TORNADO_INSTANTIATE_OFFSET = 50;  ///< Above the ground.

    Tornado() { actionType = WeaponActionType::Physic; }

    Template<TornadoEmpty> tornadoTemplate;
    int startSpawnOffset = 2;  ///< Points of the surface.

    void PhysicActivity() override;
};

}
