#pragma once

#include "engine/core/Task.h"

#include <functional>
#include <string>

namespace Modules::General::HelperClasses {

/// Functions that return the id of the player's device, a digest of this id for reports, and the version of
/// the operating system.
class DeviceInfo {
public:
    /// Returns the device's own id. Don't send it in reports: they get the id of RequestDeviceId, a digest
    /// that doesn't identify the device.
    static std::string GetUUID();
    static std::string GetOperationSystemVersion();

    /// Calls back at once with a digest of the device's id, which is always the same on one device.
    static void RequestDeviceId(const std::function<void(const std::string&)>& callback);
    static engine::Task<std::string> RequestDeviceIdAsync();

private:
    static const std::string& GetDeviceId();
};

}

namespace GameFlow {
using Modules::General::HelperClasses::DeviceInfo;
}
