#pragma once

#include "battle/weapons/kinds/underground/AugerStrikeEmpty.h"

namespace GameFlow {

/// Pushes itself out of the ground, stays there and throws out what is in it.
class VulcanoFirstDivide : public AugerStrikeEmpty {
    FIELDS(VulcanoFirstDivide, AugerStrikeEmpty)

protected:
    void OnActivate() override;
};

}
