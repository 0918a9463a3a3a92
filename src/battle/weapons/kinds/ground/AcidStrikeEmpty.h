#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// Something sour that falls from the sky. Everybody feels it coming.
class AcidStrikeEmpty : public Napalm {
    FIELDS(AcidStrikeEmpty, Napalm)

public:
    void StartMovingAction() override;
};

}
