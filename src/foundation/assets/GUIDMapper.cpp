/*
 * Looks up asset paths in a static map that all callers share, filled from one JSON file by the
 * first lookup or by RuntimeInitialize. Later calls of Parse return immediately, so changes to the
 * file have no effect while the program runs.
 */
#include "foundation/assets/GUIDMapper.h"

#include "engine/core/Json.h"
#include "engine/device/Files.h"
#include "foundation/assets/PathUtils.h"
#include "foundation/CustomDebug.h"

#include <chrono>
#include <iomanip>
#include <sstream>

namespace Modules::General::HelperClasses {

using GameFlow::CustomDebug;

std::string GUIDMapper::GUIDToAssetPath(const std::string& guid) {
    Parse();
    const auto found = _guidMap.find(guid);
    if (found != _guidMap.end())
        return found->second;
    CustomDebug::LogError("GUIDMapper.Log can't find path for Guid : " + guid);
    return {};
}

// Only the first call reads the file, even if the file is missing.
void GUIDMapper::Parse() {
    // Sets the flag before reading, so a missing file is reported once; after that, each lookup
    // logs its own error.
    if (std::exchange(_isParse, true))
        return;
    const auto start = std::chrono::steady_clock::now();
    const auto text = engine::Files(PathUtils::GetDataRoot()).Read("guids");
    if (!text)
        return CustomDebug::LogError("GUIDMapper.Error can't find file : " +
                                     PathUtils::GetStreamingAssetsFile("guids"));
    const engine::Yaml map = engine::Json::Parse(*text);
    // Keys and values alternate in items: {"a": "b"} gives a at 0 and b at 1, hence the steps of
    // two.
    for (std::size_t i = 0; i < map.items.size(); i += 2)
        _guidMap[map.items[i].text] = map.items[i + 1].text;
    const std::chrono::duration<double, std::milli> duration = std::chrono::steady_clock::now() - start;
    std::ostringstream message;
    message << "GUIDMapper.Parse by : " << std::fixed << std::setprecision(10) << duration.count()
            << " milliseconds for " << _guidMap.size();
    CustomDebug::Log(message.str());
}

}
