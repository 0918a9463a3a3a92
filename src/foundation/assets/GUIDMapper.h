#pragma once

#include <map>
#include <string>

namespace Modules::General::HelperClasses {

/// Finds the path of an asset by its GUID. A GUID is the asset's unique name, so it stays the same when the
/// asset moves to another folder. The build writes all paths into the file "guids": {"TankDust.Driving":
/// "Resources/templates/battle/TankDust.Driving.yaml"}.
class GUIDMapper {
public:
    /// If there is no such asset, logs an error and returns an empty text.
    static std::string GUIDToAssetPath(const std::string& guid);

    /// Reads the file "guids" now. Otherwise GUIDToAssetPath reads it at its first call.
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
