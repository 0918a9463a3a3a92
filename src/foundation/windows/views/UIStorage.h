#pragma once

#include "foundation/windows/views/BasePopup.h"

#include <vector>

namespace GameFlow {

/// The views that UIManager has made, one of each class, and how they come and go.
class UIStorage {
public:
    /// All views lie below that object.
    explicit UIStorage(SceneObject& instantiationParent) : _instantiationParent(instantiationParent) {}

    /// Makes it if there is none, and leaves it switched off.
    BasePopup& GetViewOfType(const Type& type);

    /// Null if there is none.
    BasePopup* GetFromCache(const Type& type) const;

    /// Also while it comes and goes.
    bool IsViewShown(const Type& type) const;

    /// One that was shown and is kept for the next time, or null.
    BasePopup* IsViewCached(const Type& type) const;

    /// Ends when it has come in. One that is there already stays as it is.
    Task<> SetViewShown(Ref<BasePopup> view, std::string showReason);

    /// Ends when it is out of sight. False if somebody else has hidden it already.
    Task<bool> SetViewHidden(Ref<BasePopup> view, std::string result);

    /// Destroys a hidden view unless it wants to be kept.
    void ReleaseView(BasePopup& view);

private:
    Ref<SceneObject> _instantiationParent;
    std::vector<Ref<BasePopup>> _views;
};

}
