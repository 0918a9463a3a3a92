/*
 * Adds a camera shake once Napalm has done its own start.
 */
#include "battle/weapons/kinds/strikes/AcidStrikeEmpty.h"

namespace GameFlow {

COMPONENT(AcidStrikeEmpty)

void AcidStrikeEmpty::StartMovingAction() {
    Napalm::StartMovingAction();
    ShakeCamera();
}

}
