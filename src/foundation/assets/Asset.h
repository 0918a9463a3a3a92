#pragma once

#include <functional>

namespace Modules::General::HelperClasses {

/// An asset that is loaded only when it is needed.
class Asset {
public:
    virtual ~Asset() = default;

    virtual bool IsLoaded() const = 0;
    virtual void Load() const = 0;

    /// Loads the asset at once, but calls back in the next frame. Does nothing if it is loaded already or
    /// doesn't exist.
    virtual void LoadAsync(std::function<void()> onLoaded) const = 0;

    /// Drops the loaded asset, which is loaded again at its next use. Returns whether that frees memory.
    virtual bool Unload() = 0;
    virtual void Dispose() { Unload(); }

    /// Makes no copy, but returns the asset itself: all users share what was loaded.
    virtual Asset& Copy() { return *this; }
};

}
