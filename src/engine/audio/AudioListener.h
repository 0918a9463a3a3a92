#pragma once

#include "engine/core/Component.h"

namespace engine {

/// The player's ears, mostly on a camera. Sounds with a place come from its left or right, and are lower from
/// far away.
class AudioListener : public Component {
    FIELDS(AudioListener, Component)

public:
    /// Null if nobody listens.
    static AudioListener* Find() { return _current.Get(); }

    void OnEnable() override { _current = *this; }
    void OnDisable() override;

private:
    inline static Ref<AudioListener> _current;
};

}
