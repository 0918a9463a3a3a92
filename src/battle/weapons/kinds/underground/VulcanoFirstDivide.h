#pragma once

#include "battle/weapons/kinds/underground/AugerStrikeEmpty.h"

namespace GameFlow {

/// A pot that comes out of the ground, stays there and throws out its pieces.
class VulcanoFirstDivide : public AugerStrikeEmpty {
    FIELDS(VulcanoFirstDivide, AugerStrikeEmpty)

protected:
    void OnActivate() override;
};

}
