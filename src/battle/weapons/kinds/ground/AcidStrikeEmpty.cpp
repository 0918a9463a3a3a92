/*
 * Shakes the camera at the start and leaves the landing to Napalm.
 */
#include "battle/weapons/kinds/ground/AcidStrikeEmpty.h"

namespace GameFlow {

COMPONENT(AcidStrikeEmpty)

void AcidStrikeEmpty::StartMovingAction() {
    Napalm::StartMovingAction();
    ShakeCamera();
}

}
