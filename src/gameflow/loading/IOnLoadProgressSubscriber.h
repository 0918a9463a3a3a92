#pragma once

namespace GameFlow {

/// Wants to know how far loading has come.
class IOnLoadProgressSubscriber {
public:
    virtual ~IOnLoadProgressSubscriber() = default;

    /// Whoever loads something reports here, with itself as the loader, until its progress is 1.
    virtual void OnLoadProgress(float progress, const void* loader) = 0;
};

}
