#pragma once

#include "battle/bots/AI.h"

namespace GameFlow {

class LevelSetup;

/// A bot of the story. For each of its shots the level says which weapon it loads and how well it aims.
/// Before the shot the bot drives nearer or farther away, and then fires at 45 degrees, or straight at the
/// player if the weapon flies straight.
class AIStory : public AI {
    FIELDS(AIStory, AI)

protected:
    Agent::Transitions GetTransitions() override;
    void FindBonus() override;

private:
    const LevelSetup& GetSetup() const;
    float CalculatePerfectShootPosition();
    MovingState ChooseDirection(float wantedX, float landingX) const;
    float CheckMoveEnemyToLevelBorder(float distance, MovingState direction) const;
    void ShowTrajectory();
    Task<> TargetingStoryMove();
    float CalculateAngleShoot();
    float CalculateSpeedShoot(const Vec3& target, float angle) const;

    int _currentStepCount = 0;  // Number of shots that the bot has fired.
    // A random number that decides whether the bot aims the current shot well or badly.
    int _randomSuccessfulValue = 0;
};

}
