/*
 * Answers a tap on something locked with a sound and a short shake, when the finger is lifted.
 */
#include "foundation/windows/buttons/ShakesIfLocked.h"

#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(ShakesIfLocked)

void ShakesIfLocked::OnRelease(const Touch&) {
    const Button* button = GetOwner().Find<Button>();
    // An object without a Button counts as locked, so this also works on things that aren't
    // buttons.
    if (button && !button->IsDisabled())
        return;
    SoundManager::Instance().PlayAudioWithKey("noMoneyClick");
    // The swings get smaller and end at 0, so the object is upright again after 0.05 + 0.1 + 0.08
    // + 0.06 = 0.29 seconds.
    Tween(GetOwner()).Rotation(5, 0.05s).Rotation(-5, 0.1s).Rotation(3, 0.08s).Rotation(0, 0.06s);
}

}
