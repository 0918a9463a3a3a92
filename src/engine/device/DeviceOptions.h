#pragma once

#include "engine/core/Enum.h"

#include <optional>
#include <string>

namespace engine {

/// The kind of internet connection.
NAMED_ENUM(Reachability, int, None = 0, Carrier = 1, LocalNetwork = 2)

/// Which way round the player holds the device.
NAMED_ENUM(Orientation, int, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight)

/// Properties of the device that command-line options or a test can set.
struct DeviceOptions {
    std::string dataFolder = {};  ///< Where the player's data is saved. If empty, nothing is saved.
    std::string id = {};          ///< If empty, each data folder on each machine has an id of its own.
    /// The id by which advertisers know the player. Empty if the player forbids its use.
    std::string advertisingId = {};
    std::string server = {};        ///< The match server, if it is not the usual one.
    std::string language = {};      ///< Like "en-GB". If empty, that of the system.
    std::string remoteConfig = {};  ///< The file or address of remote settings.
    bool isDeveloper = false;       ///< If true, the tools for developers are available.
    std::string noticeData = {};    ///< Data of the notice with which the player has opened the game.
    std::optional<Reachability> reachability = {};
    std::optional<Orientation> orientation = {};
};

}
