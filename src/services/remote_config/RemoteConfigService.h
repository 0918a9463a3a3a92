#pragma once

#include "engine/core/Event.h"
#include "services/remote_config/RemoteConfigBinder.h"
#include "services/remote_config/RemoteConfigData.h"

#include <memory>

namespace GameFlow {

class IRemoteConfigController;
class IRemoteConfigSource;

/// Provides the remote settings. New values apply at once. When the player joins another test group, its
/// settings are saved, and then also apply without a network.
class RemoteConfigService {
public:
    using Values = engine::Dictionary<std::string, std::string>;

    // Words for a change of the test group in reports. Remove: the player returns to the default group.
    static constexpr auto AbGroupEventAdd = "Add";
    static constexpr auto AbGroupEventRemove = "Remove";

    engine::Event<> firebaseStartInitialCallback;
    engine::Event<> firebaseFinishInitialCallback;
    engine::Event<> firebaseRemoteConfigsDataFetched;  ///< Raised when the first settings were fetched.

    /// Raised when the player's test group has changed. Passes the parameters for the analytics report.
    engine::Event<const Values&> abGroupDataChangedCallback;

    explicit RemoteConfigService(IRemoteConfigSource& source);
    ~RemoteConfigService();

    /// Returns the service of the current scene.
    static RemoteConfigService& Instance();

    /// Reads the default settings and the saved test group. Later calls do nothing.
    void Initialize();

    Values remoteValuesTable;  ///< The remote settings that were fetched. Empty before the first fetch.

    /// Starts to fetch the remote settings, without waiting for them.
    void InitializeFireBase();

    /// Writes remote settings into the fields that GetRemoteAttributes returns, now and whenever they change.
    /// The object must not move in memory.
    template<typename Settings>
    void Bind(Settings& settings) {
        _binder.Bind(&settings, settings.GetRemoteAttributes());
    }
    void Unbind(const void* settings) { _binder.Unbind(settings); }

    // Called when new settings were fetched. UpdateConfigData takes over the player's test group, and reports
    // and saves the group if it has changed. UpdateConfigObjects writes the settings into all bound objects.
    void UpdateConfigData();
    void UpdateConfigObjects() const { _binder.UpdateRemoteData(); }

    /// Returns the settings that count now: the fetched ones, else the saved ones, else the defaults. With
    /// RemoteConfigSettings::useDefaultValues, always the defaults.
    const Values& GetActualTable() const;

    /// Null if not even the defaults have the key. recordType is only written to the log.
    const std::string* FindValue(const std::string& key, std::string_view recordType = {}) const;

    /// Returns the player's test and the group in it, like "prices:cheap".
    std::string GetAbGroup() const { return _remoteConfigData.GetCurrentAbData().GetFullName(); }

    // These functions log only if enableLogs is set in RemoteConfigSettings.
    static void Log(const std::string& message);
    static void LogError(const std::string& message);

private:
    void CheckForNewAbGroup();
    Values GetAbGroupEventParams(const AbGroupData& group) const;
    const char* GetAbGroupEventAction() const;

    IRemoteConfigSource& _source;
    bool _isInitialized = false;
    Values _defaultValuesTable;
    Values _savedValuesTable;
    RemoteConfigData _remoteConfigData{_defaultValuesTable};
    RemoteConfigBinder _binder{*this};
    std::unique_ptr<IRemoteConfigController> _remoteController;
};

}
