/*
 * Passes on the device's id and system version from the engine, and makes a salted digest of the
 * id. Both request methods take the digest from GetDeviceId, which keeps it until the number of
 * the game run changes.
 */
#include "services/platform/DeviceInfo.h"

#include "engine/device/Device.h"
#include "engine/device/DeviceInfo.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/GameRun.h"
#include "foundation/HashUtilities.h"
#include "services/analytics/AnalyticsSettings.h"

namespace Modules::General::HelperClasses {

std::string DeviceInfo::GetUUID() {
    return engine::Device::Get().GetId();
}

std::string DeviceInfo::GetOperationSystemVersion() {
    return engine::DeviceInfo::Get().system;
}

void DeviceInfo::RequestDeviceId(const std::function<void(const std::string&)>& callback) {
    if (callback)
        callback(GetDeviceId());
}

engine::Task<std::string> DeviceInfo::RequestDeviceIdAsync() {
    co_return GetDeviceId();
}

const std::string& DeviceInfo::GetDeviceId() {
    static std::string deviceId;
    static int run = -1;
    if (run != GameFlow::GetGameRun()) {
        run = GameFlow::GetGameRun();
        // Lower case comes first, so that "AB12" and "ab12" give the same digest.
        deviceId = GameFlow::HashUtilities::Sha1Hash(GameFlow::StringExtension::ToLower(GetUUID()),
                                                     GameFlow::AnalyticsSettings::Instance().deviceIdSalt);
    }
    // Refers to the static text, which a later run assigns anew.
    return deviceId;
}

}
