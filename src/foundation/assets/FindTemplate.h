#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Template.h"
#include "engine/Game.h"

namespace GameFlow {

/// The template that is called after a value of an enumeration, if there is one:
/// FindTemplate<Tank>(TankType::Abrams, "Tank") is AbramsTank.
template<typename T, engine::NamedEnum Kind>
engine::Template<T> FindTemplate(Kind kind, const std::string& ending) {
    engine::Template<T> found;
    if (engine::Game::Exists())
        static_cast<engine::AnyTemplate&>(found) =
            engine::Game::Get().templates.Find(std::string(NameOf(kind)) + ending);
    return found;
}

/// Those of all values, in the order of the enumeration: whoever adds one needs no list.
template<typename Kind, typename T>
std::vector<engine::Template<T>> TemplatesOf(const std::string& ending) {
    std::vector<engine::Template<T>> found;
    for (const Kind kind : engine::ValuesOf<Kind>())
        if (const auto entry = FindTemplate<T>(kind, ending))
            found.push_back(entry);
    return found;
}

}
