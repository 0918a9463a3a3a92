#pragma once

#include "engine/core/Task.h"

#include <functional>
#include <string>

namespace Modules::General::HelperClasses {

/// The player's device: its id, a digest of this id for reports, and the version of the operating system.
class DeviceInfo {
public:
    /// The device's own id, which reports must not contain.
    static std::string GetUUID();
    static std::string GetOperationSystemVersion();

    /// Calls back at once with the digest, which is always the same on one device.
    static void RequestDeviceId(const std::function<void(const std::string&)>& callback);
    static engine::Task<std::string> RequestDeviceIdAsync();

private:
    static const std::string& GetDeviceId();
};

}

namespace GameFlow {
using Modules::General::HelperClasses::DeviceInfo;
}
