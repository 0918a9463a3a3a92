#pragma once

#include "engine/core/Event.h"

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

struct InGameAbTestData;

/// Fetches values that tune the game from afar. Nobody offers any here: they come from RemoteConfigSettings.
class RemoteConfigService {
public:
    engine::Event<> firebaseStartInitialCallback;
    engine::Event<> firebaseFinishInitialCallback;
    engine::Event<> firebaseRemoteConfigsDataFetched;

    /// The player takes part in another test now: what it is called, and which values it changes.
    engine::Event<const std::map<std::string, std::string>&> abGroupDataChangedCallback;

    void InitializeFireBase();

    /// Lets settings have the values: those that are there, and all that are fetched later.
    void Bind(InGameAbTestData& data);

    /// The test in which the player takes part and the group in it, like "prices:cheap".
    std::string GetAbGroup() const { return "none:none"; }

private:
    std::map<std::string, std::string> _remoteValuesTable;
    std::vector<InGameAbTestData*> _boundData;
};

}
