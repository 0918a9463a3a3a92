/*
 * Finds the template of a window by its class, first in its own list and then by type name among
 * the templates of the game. Get throws where TryGet returns null.
 */
#include "ui/framework/WidgetsTemplatesContainer.h"

#include "engine/Game.h"

namespace GameFlow {

const UiGeneralWidget& WidgetsTemplatesContainer::Get(const Type& type) const {
    if (const UiGeneralWidget* widget = TryGet(type))
        return *widget;
    throw std::out_of_range("Cannot find window prefab: no template " + std::string(type.GetName()) +
                            " has a component of that class");
}

const UiGeneralWidget* WidgetsTemplatesContainer::TryGet(const Type& type) const {
    // Empty entries are skipped. The type must be the same object, so a template of a derived
    // class doesn't match.
    for (const Template<UiGeneralWidget>& entry : templates)
        if (const UiGeneralWidget* widget = entry.Get(); widget && &widget->GetType() == &type)
            return widget;
    const SceneObject* object = Game::Get().templates.Find(std::string(type.GetName())).GetObject();
    const UiGeneralWidget* widget = object ? object->Find<UiGeneralWidget>() : nullptr;
    // The right name is not enough: the component found must have exactly this type too.
    return widget && &widget->GetType() == &type ? widget : nullptr;
}

}
