#include "foundation/assets/Resources.h"

#include "engine/Game.h"

namespace GameFlow {

// The last part of the path is enough: names of templates are unique in all folders.
const engine::SceneObject* Resources::Load(std::string_view path) {
    const std::string name(path.substr(path.rfind('/') + 1));
    return engine::Game::Exists() ? engine::Game::Get().templates.Find(name).GetObject() : nullptr;
}

}
