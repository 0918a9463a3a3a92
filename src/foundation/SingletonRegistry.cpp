/*
 * Keeps the living instances of one manager class and creates the first when it is asked for.
 * Creation fills the list indirectly: the new object's OnCreate leads to InternalRegister, after
 * which GetSingleton returns the first entry. The number of the run is stored too, so a manager
 * destroyed within a run stays gone until the next.
 */
#include "foundation/SingletonRegistry.h"

#include "engine/core/Log.h"
#include "engine/Game.h"
#include "foundation/CustomDebug.h"
#include "foundation/GameRun.h"

namespace GameFlow {

namespace {

SceneObject& GetAutocreateRoot() {
    SceneObject& root = Loop::Get().GetScene().GetRoot();
    SceneObject* found = root.FindChild("AutoSingletons");
    return found ? *found : root.AddChild("AutoSingletons");
}

const SceneObject* FindTemplate(const std::string& name) {
    return Game::Exists() ? Game::Get().templates.Find(name).GetObject() : nullptr;
}

}

Component* SingletonRegistry::GetSingleton(bool autoCreate) {
    if (!_instances.empty() && _instances.front())
        return _instances.front().Get();
    std::erase(_instances, nullptr);
    // If a manager registered in run 3 and was destroyed there, _lastRun is 3 and Get throws; in
    // run 4 a new one is created.
    if (_instances.empty() && autoCreate && _lastRun != GetGameRun())
        Create();
    return _instances.empty() ? nullptr : _instances.front().Get();
}

Component& SingletonRegistry::Get() {
    if (Component* instance = GetSingleton(true))
        return *instance;
    throw std::logic_error(std::string(_type.GetName()) + " was destroyed, and isn't created again");
}

void SingletonRegistry::InternalRegister(Component& instance) {
    std::erase(_instances, nullptr);
    if (!_instances.empty())
        CustomDebug::LogWarning("There is more than one " + std::string(_type.GetName()));
    // Later instances queue behind the first and take over once it is destroyed.
    _instances.emplace_back(instance);
    _lastRun = GetGameRun();
}

void SingletonRegistry::Create() const {
    const std::string name(_type.GetName());
    if (const SceneObject* original = FindTemplate(name))
        Instantiate(*original, GetAutocreateRoot());
    else
        GetAutocreateRoot().AddChild(name).Add(_type);
    if (_instances.empty())
        Log::Error("Auto created object does not have component " + name +
                   ", or its OnCreate does not call SingletonComponent::OnCreate");
}

}
