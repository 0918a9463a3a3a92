/*
 * Frees the sprite folders listed in generalSpriteCollections through the atlas of Art, either at
 * once or by a delayed call from the Scheduler.
 */
#include "foundation/assets/SpriteCollectionsManager.h"

#include "engine/render/Art.h"
#include "foundation/Scheduler.h"

namespace GameFlow {

COMPONENT(SpriteCollectionsManager)

void SpriteCollectionsManager::OnDestroy() {
    // The delayed call captures this, so it must not outlive the component.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

std::set<std::string> SpriteCollectionsManager::GetActiveSpriteCollections() const {
    return Art::Get().GetAtlas().GetLoadedFolders();
}

void SpriteCollectionsManager::UnloadGeneralSpriteCollections(float delay) {
    // A delay of 0 still goes through the Scheduler. The -1 makes the second call skip this branch
    // and free the folders.
    if (delay >= 0) {
        Scheduler::Instance().CallMethodWithDelay(
            this, [this] { UnloadGeneralSpriteCollections(-1); }, delay);
        return;
    }
    for (const GeneralSpriteCollection& general : generalSpriteCollections)
        for (const std::string& folder : general.spriteCollections)
            Art::Get().GetAtlas().FreeUnlessDrawn(folder);
}

}
