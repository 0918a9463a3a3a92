#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A projectile that falls from the sky, with a shake of the camera at its start, and leaves acid.
class AcidStrikeEmpty : public Napalm {
    FIELDS(AcidStrikeEmpty, Napalm)

public:
    void StartMovingAction() override;
};

}
