#pragma once

#include "foundation/AssetSingleton.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The template of a view.
struct UIReference {
    FIELDS(UIReference, void, type, reference)

    std::string type;  ///< The class of the view, like "GameFlow.GiftPopup".
    Template<SceneObject> reference;
};

/// Where UIManager finds its views: settings/UIReferencesProvider.yaml.
class UIReferencesProvider : public AssetSingleton<UIReferencesProvider> {
    FIELDS(UIReferencesProvider, void, typedRefs)

public:
    std::vector<UIReference> typedRefs;

    /// Throws if there is none.
    const SceneObject& GetReference(const Type& type) const;
};

}
