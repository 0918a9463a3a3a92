#include "services/remote_config/RemoteConfigService.h"

#include "engine/core/Log.h"
#include "services/platform/IRemoteConfigSource.h"
#include "services/remote_config/RemoteConfigSettings.h"

namespace GameFlow {

namespace {

void Log(const std::string& message) {
    if (RemoteConfigSettings::Instance().enableLogs)
        engine::Log::Info("[RemoteConfig]: " + message);
}

}

RemoteConfigService::RemoteConfigService(IRemoteConfigSource& source) : _source(source) {
    const RemoteConfigSettings& settings = RemoteConfigSettings::Instance();
    _defaultValuesTable = settings.GetDefaultValues();
    _remoteConfigData.LoadData({settings.defaultGroupName.value, settings.defaultTestName.value, {}});
    _currentAbData = _remoteConfigData.GetSavedAbData();
    _savedValuesTable = _currentAbData.configs.ToMap();
}

RemoteConfigService::~RemoteConfigService() {
    _source.OnConfigUpdated.RemoveAll(this);
    _fetching.Cancel();
}

void RemoteConfigService::InitializeFireBase() {
    firebaseStartInitialCallback();
    firebaseFinishInitialCallback();
    _source.OnConfigUpdated.Add(this, [this] { _fetching.Add(Fetch()); });
    _fetching.Add(Fetch());
}

engine::Task<> RemoteConfigService::Fetch() {
    Log("Fetching data...");
    const std::optional<Values> values = co_await _source.Fetch();
    if (values)
        Activate(*values);
}

void RemoteConfigService::Activate(const Values& values) {
    _remoteValuesTable = values;
    CheckForNewAbGroup(GetCurrentAbData(values));
    for (const RemoteConfigAttribute& setting : _boundSettings)
        UpdateConfigObject(setting);
    if (!std::exchange(_isRemoteConfigAlreadyFetchedOnce, true))
        firebaseRemoteConfigsDataFetched();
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

// Only what the game knows and the last group did not have is worth telling.
void RemoteConfigService::CheckForNewAbGroup(const AbGroupData& group) {
    const AbGroupData& saved = _remoteConfigData.GetSavedAbData();
    _currentAbData = group;
    Log("Update - " + group.abTestName + " : " + group.abGroupName);
    if (group.IsSameGroup(saved))
        return;
    Values before = saved.configs.ToMap();
    before.insert(_defaultValuesTable.begin(), _defaultValuesTable.end());
    RemoteConfigTable changes;
    for (const auto& [key, value] : group.configs.elements)
        if (_defaultValuesTable.contains(key) && before[key] != value)
            changes.Add(key, value);
    const std::string& defaultName = RemoteConfigSettings::Instance().defaultGroupName.value;
    const bool isBack = saved.abGroupName != defaultName && group.abGroupName == defaultName;
    _remoteConfigData.SaveData(group);
    abGroupDataChangedCallback({{"action", isBack ? "Remove" : "Add"},
                                {"ab_group_name", group.GetFullName()},
                                {"config", changes.ConvertElementToString()}});
}

void RemoteConfigService::Bind(const std::vector<RemoteConfigAttribute>& settings) {
    for (const RemoteConfigAttribute& setting : settings) {
        _boundSettings.push_back(setting);
        UpdateConfigObject(setting);
    }
}

const RemoteConfigService::Values& RemoteConfigService::GetActualTable() const {
    if (RemoteConfigSettings::Instance().useDefaultValues)
        return _defaultValuesTable;
    if (!_remoteValuesTable.empty())
        return _remoteValuesTable;
    return _savedValuesTable.empty() ? _defaultValuesTable : _savedValuesTable;
}

void RemoteConfigService::UpdateConfigObject(const RemoteConfigAttribute& setting) const {
    const std::string& key = setting.GetKeyName();
    for (const Values* table : {&GetActualTable(), &_defaultValuesTable})
        if (const auto value = table->find(key); value != table->end()) {
            if (!setting.SetText(value->second))
                engine::Log::Error("Remote settings: \"" + value->second + "\" is no value for " + key);
            return;
        }
    engine::Log::Error("RemoteConfigSettings.yaml lacks a value for " + key);
}

}
