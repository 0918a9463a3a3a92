#include "foundation/assets/SpriteCollectionsManager.h"

#include "engine/render/Art.h"
#include "foundation/GameEvents.h"
#include "foundation/Scheduler.h"

namespace GameFlow {

COMPONENT(SpriteCollectionsManager)

void SpriteCollectionsManager::OnEnable() {
    GameEvents::OnGameMemoryWarning.Add(this, &SpriteCollectionsManager::GameManager_OnGameMemoryWarning);
}

void SpriteCollectionsManager::OnDisable() {
    GameEvents::OnGameMemoryWarning.RemoveAll(this);
}

void SpriteCollectionsManager::OnDestroy() {
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

// What is seen between the two looks stays.
void SpriteCollectionsManager::GameManager_OnGameMemoryWarning() {
    UnloadGeneralSpriteCollections(-1);
    UnloadGeneralSpriteCollections(0.5);
}

std::set<std::string> SpriteCollectionsManager::GetActiveSpriteCollections() const {
    return Art::Get().GetAtlas().GetLoadedFolders();
}

void SpriteCollectionsManager::UnloadGeneralSpriteCollections(float delay) {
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
