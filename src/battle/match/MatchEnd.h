#pragma once

#include "battle/LevelTeams.h"
#include "battle/match/ReviveOffer.h"
#include "engine/core/Enum.h"

#include <set>

namespace GameFlow {

DECLARE_ENUM(ResultScreenType)
class Level;

/// The death of tanks and the end of the match. The player may be offered to revive the tank before it
/// explodes.
class MatchEnd {
public:
    explicit MatchEnd(Level& level) : reviveOffer(level), _level(level) {}

    ReviveOffer reviveOffer;

    void OnTankDeath(Tank& tank);
    bool CanOfferRevive(const Tank& tank) const;
    void ShowPostDeathPopup();
    void TankDeathFinish(Tank& tank);
    void ReanimateTank(Tank& tank);
    void CheckOnLevelEnd(float delay);
    void Decide(ResultScreenType result, float delay);
    void FinishActions() const;

private:
    void SetResult(ResultScreenType result);
    ResultScreenType GetResultType() const;
    ResultScreenType GetResultTypeForOneVSOneLevel() const;

    Level& _level;
    std::set<Ref<Tank>> _deadTanks;
};

}
