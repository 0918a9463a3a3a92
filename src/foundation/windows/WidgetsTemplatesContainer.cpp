/*
 * Finds the template whose widget has the wanted class, first in the configured list, then among
 * the game's templates by name.
 */
#include "foundation/windows/WidgetsTemplatesContainer.h"

#include "engine/Game.h"

namespace GameFlow {

const UiGeneralWidget& WidgetsTemplatesContainer::Get(std::string_view className) const {
    const auto isWanted = [&](const UiGeneralWidget* widget) {
        // The names must be equal, so a template with a derived class isn't accepted for its base
        // class.
        return widget && widget->GetType().GetName() == className;
    };
    for (const Template<UiGeneralWidget>& entry : templates)
        if (isWanted(entry.Get()))
            return *entry;
    // A template found by name is still checked, since it may have no window component or one of
    // another class.
    const SceneObject* object = Game::Get().templates.Find(std::string(className)).GetObject();
    const UiGeneralWidget* widget = object ? object->Find<UiGeneralWidget>() : nullptr;
    if (isWanted(widget))
        return *widget;
    throw std::out_of_range("Cannot find window prefab: no template " + std::string(className) +
                            " has a component of that class");
}

}

template const engine::Type& engine::Type::Of<GameFlow::WidgetsTemplatesContainer>();
