#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A projectile that leaves a cloud. Enemies can't see the name and health of a tank in the cloud.
class SmokeScreenEmpty : public Napalm {
    FIELDS(SmokeScreenEmpty, Napalm)
};

}
