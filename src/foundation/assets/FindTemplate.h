#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Template.h"
#include "engine/Game.h"

namespace GameFlow {

/// Finds the template whose name is a value and an ending: FindTemplate<Tank>(TankType::Abrams, "Tank")
/// returns AbramsTank. Returns an empty Template if there is none.
template<typename T, engine::NamedEnum Kind>
engine::Template<T> FindTemplate(Kind kind, const std::string& ending) {
    engine::Template<T> found;
    if (engine::Game::Exists())
        static_cast<engine::AnyTemplate&>(found) =
            engine::Game::Get().templates.Find(std::string(NameOf(kind)) + ending);
    return found;
}

/// Returns the templates of all values of an enumeration, in its order. A new value needs no entry in a list.
template<typename Kind, typename T>
std::vector<engine::Template<T>> TemplatesOf(const std::string& ending) {
    std::vector<engine::Template<T>> found;
    for (const Kind kind : engine::ValuesOf<Kind>())
        if (const auto entry = FindTemplate<T>(kind, ending))
            found.push_back(entry);
    return found;
}

}
