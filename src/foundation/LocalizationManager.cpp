#include "foundation/LocalizationManager.h"

#include "engine/core/Texts.h"

namespace GameFlow {

std::string LocalizationManager::LocalizedStringOrSource(std::string_view key) {
    return engine::Texts::Exists() ? engine::Texts::Get().GetText(key) : std::string(key);
}

}
