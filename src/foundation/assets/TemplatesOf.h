#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Template.h"
#include "engine/Game.h"

namespace GameFlow {

/// The templates that are called after the values of an enumeration, in its order. TemplatesOf<TankType, Tank>("Tank")
/// gives AbramsTank, KoalitsiaTank and so on; whoever adds one needs no list.
template<engine::NamedEnum Kind, typename T>
std::vector<engine::Template<T>> TemplatesOf(const std::string& ending) {
    std::vector<engine::Template<T>> found;
    for (const engine::EnumNames::Entry& kind : NamesOf(Kind{}).GetEntries())
        if (const auto entry = engine::Game::Get().templates.Find(std::string(kind.name) + ending))
            static_cast<engine::AnyTemplate&>(found.emplace_back()) = entry;
    return found;
}

}
