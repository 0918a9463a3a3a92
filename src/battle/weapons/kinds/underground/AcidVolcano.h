#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A hill grows where it lies, and then it spits.
class AcidVolcano : public Mark {
    FIELDS(AcidVolcano, Mark, hillRadius)

public:
    float hillRadius = 2.2f;

protected:
    Task<> Strike() override;
};

}
