/*
 * Takes the entry for Android, gives the cell its size, and puts its values into the localized
 * text. The text is checked first: if a value is missing, the label keeps what it shows, and a
 * warning is logged.
 */
#include "legacy/toolkit/devices/PlatformGUICellController.h"

#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/LocalizationManager.h"
#include "legacy/toolkit/GUILayoutCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(PlatformGUICellController)

namespace {

/// Whether there is a value for each "{0}", "{1}" and so on in the text.
bool CanFormat(const std::string& format, std::size_t count) {
    // With two values, "{1}" passes and "{2}" fails. The cast makes a negative number huge, so it
    // fails too.
    for (std::size_t place = 0; (place = format.find('{', place)) != std::string::npos; ++place)
        if (std::size_t(StringExtension::ParseInt(
                format.substr(place + 1, format.find('}', place) - place - 1), int(count))) >= count)
            return false;
    return count > 0;
}

}

void PlatformGUICellController::UpdateCell() {
    const auto found =
        std::ranges::find(platformGUICells, PlatformType::Android, &PlatformGUICell::platformType);
    // Without an entry for Android, the size is 0 and there are no values, so CanFormat returns
    // false.
    const PlatformGUICell platform = found == platformGUICells.end() ? PlatformGUICell() : *found;
    cell->SetSizeValue(platform.cellSize);
    const std::string format = LocalizationManager::LocalizedStringOrSource(textKey);
    if (CanFormat(format, platform.stringValues.size()))
        textMesh->SetText(StringExtension::Format(format, platform.stringValues));
    else
        CustomDebug::LogWarning("Values are missing. Can't format the text for key: " + textKey);
}

}
