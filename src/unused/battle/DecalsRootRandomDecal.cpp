/*
 * Chooses a picture anew whenever the mark is enabled, and switches the others off, so that none
 * stays visible from the time before.
 */
#include "unused/battle/DecalsRootRandomDecal.h"

#include "engine/core/Random.h"

namespace GameFlow {

COMPONENT(DecalsRootRandomDecal)

void DecalsRootRandomDecal::OnEnable() {
    DecalRoot::OnEnable();
    const int choice = Random::Range(0, int(randomDacals.size()));
    for (std::size_t i = 0; i < randomDacals.size(); ++i)
        randomDacals[i]->SetActive(int(i) == choice);
}

}
