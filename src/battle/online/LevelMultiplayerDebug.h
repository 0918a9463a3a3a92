#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Remembers the shots and the bots of an online match, for developers who wonder what was fired.
class LevelMultiplayerDebug : public Component {
    FIELDS(LevelMultiplayerDebug, Component)

public:
    void AddFireMessage(float angle, float force, const std::string& nickname, bool isMyTank);
    void AddAi(const std::string& nickname);
    void RemoveAi(const std::string& nickname) { std::erase(_bots, nickname); }

    /// All of it, a line for each.
    std::string Describe() const;

private:
    std::string _ownShot;
    std::vector<std::string> _otherShots;
    std::vector<std::string> _bots;
};

}
