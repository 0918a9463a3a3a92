#include "services/remote_config/RemoteConfigData.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/JsonConvert.h"

namespace GameFlow {

void RemoteConfigData::LoadData(const AbGroupData& defaultGroup) {
    try {
        const auto text = engine::Device::Get().files.Read(DataFilePath);
        if (text && !text->empty()) {
            _savedAbData = JsonConvert::DeserializeObject<AbGroupData>(*text);
            return;
        }
    } catch (const std::exception& error) {
        engine::Log::Error(std::string(DataFilePath) + " is damaged and begins anew: " + error.what());
    }
    SaveData(defaultGroup);
}

void RemoteConfigData::SaveData(AbGroupData group) {
    _savedAbData = std::move(group);
    engine::Device::Get().files.Write(DataFilePath, JsonConvert::SerializeObject(_savedAbData));
}

}
