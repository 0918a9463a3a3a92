#pragma once

#include "engine/core/Task.h"

#include <functional>
#include <string>

namespace Modules::General::HelperClasses {

/// Who the phone of the player is.
class DeviceInfo {
public:
    /// The phone itself gives this number. Reports get the digest below instead: nobody can find the phone by
    /// it.
    static std::string GetUUID();
    static std::string GetOperationSystemVersion();

    /// Calls back at once. The same phone always has the same id.
    static void RequestDeviceId(const std::function<void(const std::string&)>& callback);
    static engine::Task<std::string> RequestDeviceIdAsync();

private:
    static const std::string& GetDeviceId();
};

}

namespace GameFlow {
using Modules::General::HelperClasses::DeviceInfo;
}
