#pragma once

#include "engine/core/Enum.h"

#include <optional>
#include <string>

namespace engine {

/// Through what the device reaches other machines.
NAMED_ENUM(Reachability, int, None = 0, Carrier = 1, LocalNetwork = 2)

/// How the player holds the device.
NAMED_ENUM(Orientation, int, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight)

/// What the start options or a test say about the device. The rest is asked of the device itself.
struct DeviceOptions {
    std::string dataFolder = {};     ///< For what is saved; without one everything is forgotten at the end.
    std::string id = {};             ///< Two games on one machine need two.
    std::string advertisingId = {};  ///< By which advertisements know the player, if he lets them.
    std::string server = {};         ///< The address of the match server, if it is not the usual one.
    std::string language = {};       ///< Like "en-GB".
    std::string remoteConfig = {};   ///< A file or address with settings that others tune.
    bool isDeveloper = false;        ///< Whoever holds it makes the game, and sees the tools for that.
    std::string noticeData = {};     ///< Of the notice by which the player has opened the game.
    std::optional<Reachability> reachability = {};
    std::optional<Orientation> orientation = {};
};

}
