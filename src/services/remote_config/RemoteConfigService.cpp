#include "services/remote_config/RemoteConfigService.h"

#include "engine/core/Log.h"
#include "foundation/DateTime.h"
#include "services/platform/IRemoteConfigSource.h"
#include "services/remote_config/RemoteConfigSettings.h"

namespace GameFlow {

void RemoteConfigService::Log(const std::string& message) {
    if (RemoteConfigSettings::Instance().enableLogs)
        engine::Log::Info("[RemoteConfig]: " + message);
}

void RemoteConfigService::LogError(const std::string& message) {
    if (RemoteConfigSettings::Instance().enableLogs)
        engine::Log::Error("[RemoteConfig]: " + message);
}

RemoteConfigService::RemoteConfigService(IRemoteConfigSource& source)
    : _source(source), _defaultValuesTable(RemoteConfigSettings::Instance().GetDefaultValues()) {
    Log("The settings file has been uploaded successfully.");
    _remoteConfigData.LoadData();
    _savedValuesTable = _remoteConfigData.GetSavedAbData().configs.ToMap();
}

RemoteConfigService::~RemoteConfigService() {
    _source.OnConfigUpdated.RemoveAll(this);
    _fetching.Cancel();
}

void RemoteConfigService::InitializeFireBase() {
    firebaseStartInitialCallback();
    engine::Log::Info("[RemoteConfig] Firebase stared");
    firebaseFinishInitialCallback();
    _fetching.Add(Fetch());
    _source.OnConfigUpdated.Add(this, [this] { _fetching.Add(FetchChanges()); });
}

engine::Task<> RemoteConfigService::Fetch() {
    Log("Fetching data...");
    const std::optional<Values> values = co_await _source.Fetch();
    if (!values)
        co_return;
    Reload(*values);
    firebaseRemoteConfigsDataFetched();
    Log("Remote data loaded and ready (last fetch time " + DateTime::Now().ToIso() + ").");
}

// New names alone wait for the next start.
engine::Task<> RemoteConfigService::FetchChanges() {
    const std::optional<Values> values = co_await _source.Fetch();
    if (!values)
        co_return;
    engine::Log::Info("[RemoteConfig]: Keys from UpdateConfigsListener activated.");
    for (const auto& [key, held] : _remoteValuesTable) {
        const auto found = values->find(key);
        const std::string value = found == values->end() ? "" : found->second;
        if (value == held)
            continue;
        engine::Log::Info("[RemoteConfig]: Key [" + key + "] updated. New value: [" + value + "]");
        Reload(*values);
        co_return;
    }
}

void RemoteConfigService::Reload(const Values& values) {
    _remoteValuesTable = values;
    UpdateConfigData();
    UpdateConfigObjects();
}

void RemoteConfigService::UpdateConfigData() {
    _remoteConfigData.remoteAbData = GetCurrentAbData(_remoteValuesTable);
    Log("Update - " + _remoteConfigData.remoteAbData->abTestName + " : " +
        _remoteConfigData.remoteAbData->abGroupName);
    CheckForNewAbGroup();
}

AbGroupData RemoteConfigService::GetCurrentAbData(Values values) const {
    const RemoteConfigSettings& settings = RemoteConfigSettings::Instance();
    const auto take = [&](const RemoteConfigSettings::StringTable& name) {
        const auto node = values.extract(name.key);
        return node ? node.mapped() : name.value;
    };
    AbGroupData group;
    group.abGroupName = take(settings.defaultGroupName);
    group.abTestName = take(settings.defaultTestName);
    for (const auto& [key, value] : values)
        group.configs.Add(key, value);
    return group;
}

void RemoteConfigService::CheckForNewAbGroup() {
    if (!_remoteConfigData.IsNewAbGroupData())
        return;
    abGroupDataChangedCallback(GetAbGroupEventParams(_remoteConfigData.GetNewAbData()));
    _remoteConfigData.SavedData();
}

RemoteConfigService::Values RemoteConfigService::GetAbGroupEventParams(const AbGroupData& group) const {
    const auto& names = RemoteConfigSettings::Instance().abGroupEventParams;
    return {{names.action, GetAbGroupEventAction()},
            {names.abGroupName, group.GetFullName()},
            {names.config, group.configs.ConvertElementToString()}};
}

// Who comes back from a group has been removed from it.
const char* RemoteConfigService::GetAbGroupEventAction() const {
    const std::string& defaultName = RemoteConfigSettings::Instance().defaultGroupName.value;
    const bool isBack = _remoteConfigData.GetSavedAbData().abGroupName != defaultName &&
                        _remoteConfigData.GetCurrentAbData().abGroupName == defaultName;
    return isBack ? AbGroupEventRemove : AbGroupEventAdd;
}

const RemoteConfigService::Values& RemoteConfigService::GetActualTable() const {
    if (RemoteConfigSettings::Instance().useDefaultValues)
        return _defaultValuesTable;
    if (!_remoteValuesTable.empty())
        return _remoteValuesTable;
    return _savedValuesTable.empty() ? _defaultValuesTable : _savedValuesTable;
}

const std::string* RemoteConfigService::FindValue(const std::string& key) const {
    const Values& table = GetActualTable();
    if (const auto value = table.find(key); value != table.end())
        return &value->second;
    const auto value = _defaultValuesTable.find(key);
    if (value == _defaultValuesTable.end()) {
        Log("This key is missing from the database | " + key);
        return nullptr;
    }
    Log("The key (" + key + ") was not found in the table and will be taken from the default settings.");
    return &value->second;
}

}
