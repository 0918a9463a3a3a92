#pragma once

#include "foundation/windows/views/BasePopup.h"

#include <vector>

namespace GameFlow {

/// Creates the views of UIManager, keeps at most one of each class, and opens and closes them.
class UIStorage {
public:
    explicit UIStorage(SceneObject& instantiationParent) : _instantiationParent(instantiationParent) {}

    BasePopup& GetViewOfType(const Type& type);  ///< Creates an inactive view if there is none.

    BasePopup* GetFromCache(const Type& type) const;  ///< Null if there is none.

    /// Whether the view is open, or is just opening or closing.
    bool IsViewShown(const Type& type) const;
    bool IsAnyViewShown() const;

    BasePopup* IsViewCached(const Type& type) const;  ///< Null unless the view has keepCached set.

    /// The task ends when the view has opened. If the view is open already, nothing changes.
    Task<> SetViewShown(Ref<BasePopup> view, std::string showReason);

    /// The task ends when the view has closed. Returns false if another call has closed or is closing it.
    Task<bool> SetViewHidden(Ref<BasePopup> view, std::string result);

    /// Destroys a hidden view, unless it has keepCached set.
    void ReleaseView(BasePopup& view);

private:
    Ref<SceneObject> _instantiationParent;
    std::vector<Ref<BasePopup>> _views;
};

}
