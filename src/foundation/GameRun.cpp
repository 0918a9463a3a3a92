/*
 * Identifies a run by the id of its scene's root, or by 0 while no Loop exists.
 */
#include "foundation/GameRun.h"

#include "engine/core/Loop.h"

namespace GameFlow {

int GetGameRun() {
    return engine::Loop::Exists() ? engine::Loop::Get().GetScene().GetRoot().GetId() : 0;
}

engine::Container& GetContainerOfRun() {
    return engine::Loop::Get().GetScene().GetContainer();
}

}
