#pragma once

#include "foundation/AssetSingleton.h"
#include "foundation/windows/UiGeneralWidget.h"

#include <map>
#include <vector>

namespace GameFlow {

/// Finds the template of a window by the class of the window. Nearly all templates have the name of the
/// class. Templates with other names are listed in WidgetsTemplatesContainer.yaml.
class WidgetsTemplatesContainer : public AssetSingleton<WidgetsTemplatesContainer> {
    FIELDS(WidgetsTemplatesContainer, void, templates)

public:
    std::vector<Template<UiGeneralWidget>> templates;

    /// Returns the template of a window by the name of its class. Throws if there is no template for it.
    const UiGeneralWidget& Get(std::string_view className) const;
};

}

// Only WidgetsTemplatesContainer.cpp compiles the type information of this class: this shortens builds.
extern template const engine::Type& engine::Type::Of<GameFlow::WidgetsTemplatesContainer>();
