#pragma once

#include "engine/core/Event.h"

#include <map>
#include <string>

namespace GameFlow {

/// Fetches values that tune the game from afar. Nobody offers any here, so all settings keep their defaults.
class RemoteConfigService {
public:
    engine::Event<> firebaseStartInitialCallback;
    engine::Event<> firebaseFinishInitialCallback;
    engine::Event<> firebaseRemoteConfigsDataFetched;

    /// The player takes part in another test now: what it is called, and which values it changes.
    engine::Event<const std::map<std::string, std::string>&> abGroupDataChangedCallback;

    void InitializeFireBase();

    /// The test in which the player takes part and the group in it, like "prices:cheap".
    std::string GetAbGroup() const { return "none:none"; }
};

}
