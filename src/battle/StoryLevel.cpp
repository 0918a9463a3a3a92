/*
 * Makes a tank the opponent of a story match: resets its level, takes its health, damage and size
 * from the current LevelSetup, and then adds the AIStory to its object.
 */
#include "battle/StoryLevel.h"

#include "battle/bots/AIStory.h"
#include "battle/tanks/Tank.h"
#include "gameflow/LevelManager.h"
#include "progress/LevelSetup.h"

namespace GameFlow {

COMPONENT(StoryLevel)

AI& StoryLevel::AddAi(Tank& tank) {
    const LevelSetup& setup = *LevelManager::Instance().levelSetup;
    tank.IsWaitAI = true;
    tank.ResetTankLevel();
    tank.IsAiStoryMode = true;
    tank.maxHealthAiStoryMode = setup.GetTankHp();
    tank.damageMultiplier = setup.GetDamageMultiplier();
    const float scale = setup.CoefficientScaleEnemy;
    tank.GetTransform().SetScale({scale, scale, scale});
    return tank.GetOwner().Add<AIStory>();
}

}
