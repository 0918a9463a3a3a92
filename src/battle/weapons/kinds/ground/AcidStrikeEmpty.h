#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A projectile that falls from the sky and leaves acid on the ground. The camera shakes when it starts to
/// fall.
class AcidStrikeEmpty : public Napalm {
    FIELDS(AcidStrikeEmpty, Napalm)

public:
    void StartMovingAction() override;
};

}
