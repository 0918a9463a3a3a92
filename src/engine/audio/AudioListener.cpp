/*
 * Forgets the current listener when it is disabled, unless another has replaced it.
 */
#include "engine/audio/AudioListener.h"

namespace engine {

COMPONENT(AudioListener)

void AudioListener::OnDisable() {
    if (Find() == this)
        _current = nullptr;
}

}
