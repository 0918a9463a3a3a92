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
    std::string id = {};  ///< Replaces the id of the device. Two games on one machine need different ids.
    /// The id by which advertisers know the player. Empty if the player forbids its use.
    std::string advertisingId = {};
    std::string server = {};        ///< The address of the match server, if it is not the usual one.
    std::string language = {};      ///< The player's language, like "en-GB".
    std::string remoteConfig = {};  ///< The file or address from which remote settings are read.
    bool isDeveloper = false;       ///< If true, the tools for developers are available.
    std::string noticeData = {};    ///< Data of the notification with which the player has opened the game.
    std::optional<Reachability> reachability = {};
    std::optional<Orientation> orientation = {};
};

}
