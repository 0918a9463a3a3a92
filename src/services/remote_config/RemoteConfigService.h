#pragma once

#include "engine/core/Event.h"
#include "services/remote_config/RemoteConfigBinder.h"
#include "services/remote_config/RemoteConfigData.h"

#include <memory>

namespace GameFlow {

class IRemoteConfigController;
class IRemoteConfigSource;

/// Lets the people who run the game tune it from afar. What they write down counts at once. Players who take
/// part in a test keep its values also where nobody can be asked.
class RemoteConfigService {
public:
    using Values = std::map<std::string, std::string>;

    // What becomes of a player's group.
    static constexpr auto AbGroupEventAdd = "Add";
    static constexpr auto AbGroupEventRemove = "Remove";

    engine::Event<> firebaseStartInitialCallback;
    engine::Event<> firebaseFinishInitialCallback;
    engine::Event<> firebaseRemoteConfigsDataFetched;  ///< The first values are here.

    /// The player belongs to another group now: what it is called, and which values it changes.
    engine::Event<const Values&> abGroupDataChangedCallback;

    explicit RemoteConfigService(IRemoteConfigSource& source);
    ~RemoteConfigService();

    /// The one that the game has bound.
    static RemoteConfigService& Instance();

    /// Reads the settings and the values of the last time. Only the first call counts.
    void Initialize();

    Values remoteValuesTable;  ///< From afar. Empty until they were fetched.

    /// From now on values come from afar. Nobody waits for them.
    void InitializeFireBase();

    /// Lets settings have the values: those that are there, and all that come later. They must stay where
    /// they are, and tell in GetRemoteAttributes what others may tune.
    template<typename Settings>
    void Bind(Settings& settings) {
        _binder.Bind(&settings, settings.GetRemoteAttributes());
    }
    void Unbind(const void* settings) { _binder.Unbind(settings); }

    // There are new values: the player may belong to another group, and all that is bound takes them over.
    void UpdateConfigData();
    void UpdateConfigObjects() const { _binder.UpdateRemoteData(); }

    /// The values that count now: those from afar, else those of the last time, else those of the game.
    const Values& GetActualTable() const;

    /// Null if even the game has none of that name. Who reads a record says of which type.
    const std::string* FindValue(const std::string& key, std::string_view recordType = {}) const;

    /// The test in which the player takes part and the group in it, like "prices:cheap".
    std::string GetAbGroup() const { return _remoteConfigData.GetCurrentAbData().GetFullName(); }

    // Only if the settings want to hear everything.
    static void Log(const std::string& message);
    static void LogError(const std::string& message);

private:
    void CheckForNewAbGroup();
    Values GetAbGroupEventParams(const AbGroupData& group) const;
    const char* GetAbGroupEventAction() const;

    IRemoteConfigSource& _source;
    bool _isInitialized = false;
    Values _defaultValuesTable;
    Values _savedValuesTable;  // From the last time.
    RemoteConfigData _remoteConfigData{_defaultValuesTable};
    RemoteConfigBinder _binder{*this};
    std::unique_ptr<IRemoteConfigController> _remoteController;
};

}
