#pragma once

#include "foundation/AssetSingleton.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A view and its template.
struct UIReference {
    FIELDS(UIReference, void, type, reference)

    std::string type;  ///< The class of the view, like "GameFlow.GiftPopup".
    Template<SceneObject> reference;
};

/// Finds the templates of views, from content/settings/UIReferencesProvider.yaml.
class UIReferencesProvider : public AssetSingleton<UIReferencesProvider> {
    FIELDS(UIReferencesProvider, void, typedRefs)

public:
    std::vector<UIReference> typedRefs;

    const SceneObject& GetReference(const Type& type) const;  ///< Throws if there is none.
};

}
