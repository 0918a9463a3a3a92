#include "online/MatchMessages.h"

#include "engine/core/Schema.h"
#include "engine/core/Settings.h"
#include "online/ActMessages.h"

namespace GameFlow {

bool IsValidMessage(const std::string& eventName, const Yaml& message) {
    static const Yaml shapes = Settings::Get().Read<Yaml>("MatchMessages");
    const Yaml* shape = shapes.Find(eventName);
    if (eventName == "act")
        shape = shape->Find(std::to_string(Json::Deserialize<ActMessage>(message).key));
    return shape && Schema::Fits(message, *shape);
}

bool MultiplayerEventMessageStartingMatch::HasDifferentPlayers() const {
    const std::vector<MultiplayerEventPlayer>& players = match.players;
    for (std::size_t i = 0; i < players.size(); ++i)
        for (std::size_t j = 0; j < i; ++j)
            if (players[i].id == players[j].id || players[i].masterId == players[j].masterId)
                return false;
    return true;
}

}
