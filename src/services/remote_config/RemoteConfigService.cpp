/*
 * Chooses between three tables of settings: fetched, saved and default. Initialize fills the
 * defaults and reads the saved group; InitializeFireBase creates the controller, without which
 * UpdateConfigData can't run. FindValue looks up a key in the table that counts now and falls back
 * to the defaults if the key isn't there. A fetched group that differs from the saved one is
 * reported through abGroupDataChangedCallback and then saved.
 */
#include "services/remote_config/RemoteConfigService.h"

#include "engine/core/Log.h"
#include "engine/core/Loop.h"
#include "services/remote_config/FirebaseConfigController.h"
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

RemoteConfigService& RemoteConfigService::Instance() {
    return engine::Loop::Get().GetScene().GetContainer().Get<RemoteConfigService>();
}

void RemoteConfigService::Initialize() {
    if (std::exchange(_isInitialized, true))
        return;
    _defaultValuesTable = RemoteConfigSettings::Instance().GetDefaultValues();
    Log("The settings file has been uploaded successfully.");
    _remoteConfigData.LoadData();
    // A copy for this run: a group that is saved later doesn't change it.
    _savedValuesTable = _remoteConfigData.GetSavedAbData().configs.ToMap();
}

RemoteConfigService::RemoteConfigService(IRemoteConfigSource& source) : _source(source) {}
// Defined here because the header only declares IRemoteConfigController, and unique_ptr needs the
// whole class to delete it.
RemoteConfigService::~RemoteConfigService() = default;

void RemoteConfigService::InitializeFireBase() {
    firebaseStartInitialCallback();
    _remoteController = std::make_unique<FirebaseConfigController>(_source, *this);
    _remoteController->Initialize([this] {
        engine::Log::Info("[RemoteConfig] Firebase stared");
        firebaseFinishInitialCallback();
    });
}

void RemoteConfigService::UpdateConfigData() {
    _remoteConfigData.remoteAbData = _remoteController->GetCurrentAbData();
    Log("Update - " + _remoteConfigData.remoteAbData->abTestName + " : " +
        _remoteConfigData.remoteAbData->abGroupName);
    CheckForNewAbGroup();
}

void RemoteConfigService::CheckForNewAbGroup() {
    if (!_remoteConfigData.IsNewAbGroupData())
        return;
    // The report must come before the save. Afterwards the saved and the current group are equal,
    // and GetAbGroupEventAction could no longer recognise a return to the default group.
    abGroupDataChangedCallback(GetAbGroupEventParams(_remoteConfigData.GetNewAbData()));
    _remoteConfigData.SavedData();
}

RemoteConfigService::Values RemoteConfigService::GetAbGroupEventParams(const AbGroupData& group) const {
    const auto& names = RemoteConfigSettings::Instance().abGroupEventParams;
    return {{names.action, GetAbGroupEventAction()},
            {names.abGroupName, group.GetFullName()},
            {names.config, group.configs.ConvertElementToString()}};
}

const char* RemoteConfigService::GetAbGroupEventAction() const {
    const std::string& defaultName = RemoteConfigSettings::Instance().defaultGroupName.value;
    // With the default group "none", a change from "cheap" to "none" gives Remove. A change from
    // "none" to "cheap", or from "cheap" to another test group, gives Add.
    const bool isBack = _remoteConfigData.GetSavedAbData().abGroupName != defaultName &&
                        _remoteConfigData.GetCurrentAbData().abGroupName == defaultName;
    return isBack ? AbGroupEventRemove : AbGroupEventAdd;
}

// Picks one whole table and never mixes them. Once the fetched table has a single key, the saved
// values of other keys no longer count, and FindValue takes those from the defaults.
const RemoteConfigService::Values& RemoteConfigService::GetActualTable() const {
    if (RemoteConfigSettings::Instance().useDefaultValues)
        return _defaultValuesTable;
    if (!remoteValuesTable.empty())
        return remoteValuesTable;
    return _savedValuesTable.empty() ? _defaultValuesTable : _savedValuesTable;
}

const std::string* RemoteConfigService::FindValue(const std::string& key, std::string_view recordType) const {
    const Values& table = GetActualTable();
    if (const auto value = table.find(key); value != table.end()) {
        // A record only adds a log entry: its text is returned unchanged, and
        // RemoteConfigAttribute reads it as JSON.
        if (!recordType.empty() && &table == &remoteValuesTable)
            Log("The data type could not be converted! " + std::string(recordType) +
                " \n The string will be converted to json.");
        return &value->second;
    }
    const auto value = _defaultValuesTable.find(key);
    if (value == _defaultValuesTable.end()) {
        Log("This key is missing from the database | " + key);
        return nullptr;
    }
    Log("The key (" + key + ") was not found in the table and will be taken from the default settings.");
    return &value->second;
}

}
