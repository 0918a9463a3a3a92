#pragma once

#include "foundation/windows/views/BasePopup.h"

#include <vector>

namespace GameFlow {

/// Creates the views of UIManager, keeps at most one of each class, and opens and closes them.
class UIStorage {
public:
    /// Makes a storage whose views all become children of the parent object.
    explicit UIStorage(SceneObject& instantiationParent) : _instantiationParent(instantiationParent) {}

    /// Returns the view of a type. If there is none, creates it, but leaves it inactive.
    BasePopup& GetViewOfType(const Type& type);

    /// Returns the view of a type, or null if there is no such view.
    BasePopup* GetFromCache(const Type& type) const;

    /// Whether the view is open, or is just opening or closing.
    bool IsViewShown(const Type& type) const;

    /// Returns the view if it exists and has keepCached set, otherwise null.
    BasePopup* IsViewCached(const Type& type) const;

    /// Opens the view. The task ends when the view has opened. If the view is open already, nothing changes.
    Task<> SetViewShown(Ref<BasePopup> view, std::string showReason);

    /// Closes the view. The task ends when the view has closed. It returns false if the view was closed
    /// already, or is being closed by another call.
    Task<bool> SetViewHidden(Ref<BasePopup> view, std::string result);

    /// Destroys a hidden view, unless it has keepCached set.
    void ReleaseView(BasePopup& view);

private:
    Ref<SceneObject> _instantiationParent;
    std::vector<Ref<BasePopup>> _views;
};

}
