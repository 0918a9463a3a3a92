#pragma once

namespace GameFlow {

/// Receives the progress of everything that is loading.
class IOnLoadProgressSubscriber {
public:
    virtual ~IOnLoadProgressSubscriber() = default;

    /// Called with the progress, from 0 to 1, of one part. Each part passes its own address as the loader.
    virtual void OnLoadProgress(float progress, const void* loader) = 0;
};

}
