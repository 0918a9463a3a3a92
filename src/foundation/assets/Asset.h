#pragma once

#include <functional>

namespace Modules::General::HelperClasses {

/// Something that is only loaded when somebody wants it.
class Asset {
public:
    virtual ~Asset() = default;

    virtual bool IsLoaded() const = 0;
    virtual void Load() const = 0;

    /// Calls back in the next frame, but not at all if it is loaded already or there is nothing to load.
    virtual void LoadAsync(std::function<void()> onLoaded) const = 0;

    /// Forgets what was loaded. Whether that gives memory back.
    virtual bool Unload() = 0;
    virtual void Dispose() { Unload(); }

    /// The asset itself: whoever loads it loads it for all.
    virtual Asset& Copy() { return *this; }
};

}
