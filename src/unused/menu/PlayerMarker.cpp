/*
 * Activates the arrow before it starts the show animation.
 */
#include "unused/menu/PlayerMarker.h"

namespace GameFlow {

COMPONENT(PlayerMarker)

void PlayerMarker::Show() {
    arrow->SetActive(true);
    showAnimation->PlayAnimationAsync();
}

}
