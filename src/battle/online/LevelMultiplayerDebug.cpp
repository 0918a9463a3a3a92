/*
 * Turns each reported shot into a line of text and sorts it by shooter: the player's own shot
 * replaces the one before, while shots of others pile up in order of arrival.
 */
#include "battle/online/LevelMultiplayerDebug.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/Retina.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LevelMultiplayerDebug)

void LevelMultiplayerDebug::OnStart() {
    fontSize = Retina::isOn ? 25 : 15;
}

void LevelMultiplayerDebug::AddFireMessage(float angle, float force, const std::string& nickname,
                                           bool isMyTank) {
    const std::string shot = "Angle:" + StringExtension::FormatNumber(angle) +
                             " force:" + StringExtension::FormatNumber(force) + " nickname:" + nickname;
    if (isMyTank)
        ownShot = shot;
    else
        otherShots.push_back(shot);
}

void LevelMultiplayerDebug::AddAi(const std::string& nickname) {
    // A nickname is listed once, however often it is added.
    if (std::ranges::find(bots, nickname) == bots.end())
        bots.push_back(nickname);
}

}
