#pragma once

namespace GameFlow {

/// Receives the progress of everything that is loading.
class IOnLoadProgressSubscriber {
public:
    virtual ~IOnLoadProgressSubscriber() = default;

    /// The progress of one part, from 0 to 1. Each part passes its own address as the loader.
    virtual void OnLoadProgress(float progress, const void* loader) = 0;
};

}
