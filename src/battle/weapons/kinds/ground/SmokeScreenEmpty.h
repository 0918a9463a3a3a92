#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A sack that hides whoever stands where it bursts.
class SmokeScreenEmpty : public Napalm {
    FIELDS(SmokeScreenEmpty, Napalm)
};

}
