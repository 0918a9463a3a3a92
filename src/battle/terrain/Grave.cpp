#include "battle/terrain/Grave.h"

#include "battle/Level.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(Grave)

void Grave::StartGrave(bool, Tank&) {
    if (Level* match = LevelManager::Instance().GetLevel())
        match->graves.push_back(*this);
}

}
