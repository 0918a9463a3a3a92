/*
 * Keeps two states of the player's test group: the saved one, which the data file holds, and the
 * current one, which is the fetched group or else the default. LoadData fills the saved group from
 * the file, or saves the current group if the file has nothing usable. Later, SavedData copies the
 * current group over the saved one and writes the file.
 */
#include "services/remote_config/RemoteConfigData.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/JsonConvert.h"
#include "services/remote_config/RemoteConfigService.h"
#include "services/remote_config/RemoteConfigSettings.h"

namespace GameFlow {

// The default values are held by reference, so their owner must fill them before this call.
void RemoteConfigData::LoadData() {
    const RemoteConfigSettings& settings = RemoteConfigSettings::Instance();
    _defaultAbData = {settings.defaultGroupName.value, settings.defaultTestName.value, {}};
    for (const auto& [key, value] : _defaultValues)
        _defaultAbData.configs.Add(key, value);
    try {
        // A missing file reads as an empty text, so both cases lead to new data without an error.
        if (const std::string data = LoadDataFile(); !data.empty()) {
            _savedAbData = JsonConvert::DeserializeObject<AbGroupData>(data);
            return RemoteConfigService::Log("Saved group: " + _savedAbData.abGroupName +
                                            " | Saved test: " + _savedAbData.abTestName);
        }
    } catch (const std::exception& error) {
        engine::Log::Error(std::string(DataFilePath) + " is damaged and will be replaced: " + error.what());
    }
    // Reached without usable data. Before the first fetch, the current group is the default one
    // built above.
    SavedData();
    RemoteConfigService::Log("Created default data: " + _savedAbData.abGroupName + ", " +
                             _savedAbData.abTestName);
}

AbGroupData RemoteConfigData::GetNewAbData() const {
    const AbGroupData& current = GetCurrentAbData();
    AbGroupData changes = {current.abGroupName, current.abTestName, {}};
    for (const auto& [key, value] : current.configs.elements)
        if (_defaultValues.contains(key) && _savedAbData.configs.Contains(key) != value)
            changes.configs.Add(key, value);
    return changes;
}

void RemoteConfigData::SavedData() {
    _savedAbData = GetCurrentAbData();
    SaveDataFile(JsonConvert::SerializeObject(_savedAbData));
}

std::string RemoteConfigData::LoadDataFile() const {
    return engine::Device::Get().files.Read(DataFilePath).value_or("");
}

void RemoteConfigData::SaveDataFile(const std::string& data) const {
    engine::Device::Get().files.Write(DataFilePath, data);
}

}
