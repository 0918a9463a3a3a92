/*
 * Looks up a view's template by the full name of its class; if a name is listed twice, the first
 * entry wins.
 */
#include "foundation/windows/views/UIReferencesProvider.h"

#include <algorithm>

namespace GameFlow {

const SceneObject& UIReferencesProvider::GetReference(const Type& type) const {
    const auto found = std::ranges::find(typedRefs, type.GetFullName(), &UIReference::type);
    if (found == typedRefs.end())
        throw std::out_of_range("UIReferencesProvider.yaml has no template for " + type.GetFullName());
    return *found->reference;
}

}
