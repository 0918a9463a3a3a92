#include "battle/online/LevelMultiplayerDebug.h"

#include "foundation/extensions/StringExtension.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LevelMultiplayerDebug)

void LevelMultiplayerDebug::AddFireMessage(float angle, float force, const std::string& nickname,
                                           bool isMyTank) {
    const std::string shot = "Angle:" + StringExtension::FormatNumber(angle) +
                             " force:" + StringExtension::FormatNumber(force) + " nickname:" + nickname;
    if (isMyTank)
        _ownShot = shot;
    else
        _otherShots.push_back(shot);
}

void LevelMultiplayerDebug::AddAi(const std::string& nickname) {
    if (std::ranges::find(_bots, nickname) == _bots.end())
        _bots.push_back(nickname);
}

std::string LevelMultiplayerDebug::Describe() const {
    std::string text = "Own shot: " + _ownShot;
    for (const std::string& shot : _otherShots)
        text += "\nOther shot: " + shot;
    for (const std::string& bot : _bots)
        text += "\nBot: " + bot;
    return text;
}

}
