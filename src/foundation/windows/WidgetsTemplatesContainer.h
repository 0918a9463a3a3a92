#pragma once

#include "foundation/AssetSingleton.h"
#include "foundation/windows/UiGeneralWidget.h"

#include <map>
#include <vector>

namespace GameFlow {

/// Finds a window's template by its class. WidgetsTemplatesContainer.yaml lists those with other names.
class WidgetsTemplatesContainer : public AssetSingleton<WidgetsTemplatesContainer> {
    FIELDS(WidgetsTemplatesContainer, void, templates)

public:
    std::vector<Template<UiGeneralWidget>> templates;

    const UiGeneralWidget& Get(std::string_view className) const;  ///< Throws if there is none.
};

}

// Only WidgetsTemplatesContainer.cpp compiles the type information of this class: this shortens builds.
extern template const engine::Type& engine::Type::Of<GameFlow::WidgetsTemplatesContainer>();
