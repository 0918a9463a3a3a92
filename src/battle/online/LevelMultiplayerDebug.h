#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Stores the shots of an online match, for developers who want to show them on the screen. The functions for
/// bots aren't called, because bots don't play online.
class LevelMultiplayerDebug : public Component {
    FIELDS(LevelMultiplayerDebug, Component)

public:
    void AddFireMessage(float angle, float force, const std::string& nickname, bool isMyTank);
    void AddAi(const std::string& nickname);
    void RemoveAi(const std::string& nickname) { std::erase(bots, nickname); }

    std::string ownShot;
    std::vector<std::string> otherShots;
    std::vector<std::string> bots;
    int fontSize = 0;  ///< Never read.

    void OnStart() override;
};

}
