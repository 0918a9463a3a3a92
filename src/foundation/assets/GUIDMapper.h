#pragma once

#include <map>
#include <string>

namespace Modules::General::HelperClasses {

/// Knows where each asset lies, from the file "guids" that the build writes: {"TankDust.Driving":
/// "Resources/templates/battle/TankDust.Driving.yaml"}. An asset keeps its GUID when it moves to another
/// folder: the name that it alone has in the whole game.
class GUIDMapper {
public:
    /// Empty, with a report, if there is no such asset.
    static std::string GUIDToAssetPath(const std::string& guid);

    /// Reads the file now. Otherwise the first question does it.
    static void RuntimeInitialize() { Parse(); }

private:
    static void Parse();

    inline static std::map<std::string, std::string> _guidMap;
    inline static bool _isParse = false;
};

}

namespace GameFlow {
using Modules::General::HelperClasses::GUIDMapper;
}
