#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"
#include "services/remote_config/RemoteConfigAttribute.h"
#include "services/remote_config/RemoteConfigData.h"

#include <vector>

namespace GameFlow {

class IRemoteConfigSource;

/// Lets the people who run the game tune it from afar. What they write down counts at once. Players who take
/// part in a test keep its values also where nobody can be asked.
class RemoteConfigService {
public:
    engine::Event<> firebaseStartInitialCallback;
    engine::Event<> firebaseFinishInitialCallback;
    engine::Event<> firebaseRemoteConfigsDataFetched;  ///< The first values are here.

    /// The player belongs to another group now: what it is called, and which values it changes.
    engine::Event<const std::map<std::string, std::string>&> abGroupDataChangedCallback;

    explicit RemoteConfigService(IRemoteConfigSource& source);
    ~RemoteConfigService();

    /// Asks for values, and again whenever there are new ones. Nobody waits for them.
    void InitializeFireBase();

    /// Lets settings have the values: those that are there, and all that come later. The settings must stay
    /// where they are.
    void Bind(const std::vector<RemoteConfigAttribute>& settings);

    /// The test in which the player takes part and the group in it, like "prices:cheap".
    std::string GetAbGroup() const { return _currentAbData.GetFullName(); }

private:
    using Values = std::map<std::string, std::string>;

    engine::Task<> Fetch();
    void Activate(const Values& values);
    void CheckForNewAbGroup(const AbGroupData& group);
    AbGroupData GetCurrentAbData(Values values) const;
    const Values& GetActualTable() const;
    void UpdateConfigObject(const RemoteConfigAttribute& setting) const;

    IRemoteConfigSource& _source;
    Values _defaultValuesTable;
    Values _savedValuesTable;   // From the last time.
    Values _remoteValuesTable;  // Empty until they were fetched.
    RemoteConfigData _remoteConfigData;
    AbGroupData _currentAbData;
    std::vector<RemoteConfigAttribute> _boundSettings;
    bool _isRemoteConfigAlreadyFetchedOnce = false;
    engine::CancelToken _fetching;
};

}
