#include "online/MatchMessages.h"

#include "foundation/GameFlow.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr std::size_t SeedCount = 50;
constexpr std::size_t MostWeapons = 50;
constexpr std::size_t LongestPlayerName = 200;

}

bool PregameInfoMessage::IsSound() const {
    return nickname.size() <= LongestPlayerName && RandomSeeds.size() == SeedCount &&
           WeaponTypes.size() <= MostWeapons && WeaponLevels.size() == WeaponTypes.size() &&
           std::ranges::none_of(
               WeaponTypes, [](int type) { return NameOf(WeaponType(type)).empty(); }) &&
           TankType != 0 && !NameOf(GameFlow::TankType(TankType)).empty();
}

// Each player has to be somebody else, or nobody would know whose tank is meant and who decides.
bool MultiplayerEventMessageStartingMatch::IsSound() const {
    const std::vector<MultiplayerEventPlayer>& players = match.players;
    if (match.id.empty() || players.size() < 2 || players.size() > 8)
        return false;
    for (std::size_t i = 0; i < players.size(); ++i) {
        if (players[i].id.empty() || !players[i].info.IsSound())
            return false;
        for (std::size_t j = 0; j < i; ++j)
            if (players[i].id == players[j].id || players[i].masterId == players[j].masterId)
                return false;
    }
    return true;
}

bool MultiplayerEventMessageLeavingMatch::IsSound() const {
    return !deserterId.empty();
}

}
