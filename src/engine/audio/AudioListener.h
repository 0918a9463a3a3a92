#pragma once

#include "engine/core/Component.h"

namespace engine {

/// The position from which the player hears, usually that of a camera.
class AudioListener : public Component {
    FIELDS(AudioListener, Component)

public:
    /// Returns the active listener, or null.
    static AudioListener* Find() { return _current.Get(); }

    void OnEnable() override { _current = *this; }
    void OnDisable() override;

private:
    inline static Ref<AudioListener> _current;
};

}
