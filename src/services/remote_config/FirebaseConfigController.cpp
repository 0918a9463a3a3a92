/*
 * Moves fetched settings into RemoteConfigService and has it update its data and objects. The
 * first fetch applies whatever arrives, while later ones, started by OnConfigUpdated, compare with
 * the service's table first. If a fetch gives no values, the table stays as it was.
 */
#include "services/remote_config/FirebaseConfigController.h"

#include "engine/core/Log.h"
#include "foundation/DateTime.h"
#include "services/platform/IRemoteConfigSource.h"
#include "services/remote_config/RemoteConfigService.h"
#include "services/remote_config/RemoteConfigSettings.h"

namespace GameFlow {

using Values = IRemoteConfigSource::Values;

// The listener and the running tasks use this object, so both must end with it.
FirebaseConfigController::~FirebaseConfigController() {
    _source.OnConfigUpdated.RemoveAll(this);
    _fetching.Cancel();
}

void FirebaseConfigController::Initialize(const std::function<void()>& callback) {
    // Called before any fetch starts, so the callback can't count on new remote values.
    callback();
    _fetching.Add(Fetch());
    _source.OnConfigUpdated.Add(this, [this] { _fetching.Add(FetchChanges()); });
}

engine::Task<> FirebaseConfigController::Fetch() {
    RemoteConfigService::Log("Fetching data...");
    const std::optional<Values> values = co_await _source.Fetch();
    if (!values)
        co_return;
    Reload(*values);
    // Comes after Reload, so listeners find the new values in place. FetchChanges doesn't raise
    // it.
    _service.firebaseRemoteConfigsDataFetched();
    RemoteConfigService::Log("Remote data loaded and ready (last fetch time " + DateTime::Now().ToIso() +
                             ").");
}

// Applies the settings only if a known one has changed. Otherwise, added ones wait for the next start.
engine::Task<> FirebaseConfigController::FetchChanges() {
    const std::optional<Values> values = co_await _source.Fetch();
    if (!values)
        co_return;
    engine::Log::Info("[RemoteConfig]: Keys from UpdateConfigsListener activated.");
    // Goes through the held keys, and a key that is gone counts as empty: if "tea" was "3" and is
    // now missing, "" differs from "3" and everything is reloaded.
    for (const auto& [key, held] : _service.remoteValuesTable) {
        const auto found = values->find(key);
        const std::string value = found == values->end() ? "" : found->second;
        if (value == held)
            continue;
        engine::Log::Info("[RemoteConfig]: Key [" + key + "] updated. New value: [" + value + "]");
        // Replaces the table that the loop is going through, which leaves key and held unusable,
        // so the method must return right after it.
        Reload(*values);
        co_return;
    }
}

void FirebaseConfigController::Reload(const Values& values) {
    _service.remoteValuesTable = values;
    _service.UpdateConfigData();
    _service.UpdateConfigObjects();
}

AbGroupData FirebaseConfigController::GetCurrentAbData() const {
    const RemoteConfigSettings& settings = RemoteConfigSettings::Instance();
    AbGroupData group;
    // The table holds the group and test names among the settings. They are taken out here, so
    // configs contains only real settings.
    for (const auto& [key, value] : _service.remoteValuesTable)
        if (key == settings.defaultGroupName.key)
            group.abGroupName = value;
        else if (key == settings.defaultTestName.key)
            group.abTestName = value;
        else
            group.configs.Add(key, value);
    return group;
}

}
