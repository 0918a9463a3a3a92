/*
 * Animates a counter from the number on the screen to the amount that the subclass returns, and
 * skips updates that don't change the amount.
 */
#include "ui/menu/currency/CurrencyCounterBase.h"

#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"

namespace GameFlow {

COMPONENT(CurrencyCounterBase)

void CurrencyCounterBase::OnCreate() {
    ShowAmount(GetAmount());
}

void CurrencyCounterBase::UpdateValues(bool valueIncreased) {
    if (GetAmount() == _amount)
        return;
    _amount = GetAmount();
    SoundManager::Instance().PlayAudioWithKey("coinCounter");
    Tweens::Kill(*this);
    // Starts from the visible number, so a change in the middle doesn't make it jump: if 150 is
    // shown on the way to 200 and the amount becomes 300, it runs from 150 to 300.
    Tween(*this).Value(double(_shownAmount), _amount, 0.5s,
                       [this](double amount) { ShowAmount(int(std::lround(amount))); });
    Tweens::Kill(*icon);
    // A hop that was cut short may have left the icon stretched.
    icon->transform.SetScale({1, 1, 1});
    Tween(*icon).Scale({0.9f, 1.15f}, 0.1s).Scale({1.1f, 0.92f}, 0.1s).Scale(1, 0.1s).Repeat(2);
    if (valueIncreased && vfx)
        vfx->Play();
}

void CurrencyCounterBase::Shake() {
    SoundManager::Instance().PlayAudioWithKey("noMoneyClick");
    Tweens::Kill(GetOwner());
    Tween(GetOwner()).Rotation(-4, 0.05s).Rotation(4, 0.08s).Rotation(0, 0.05s).Repeat(2);
}

void CurrencyCounterBase::ShowAmount(int amount) {
    _shownAmount = amount;
    UpdateText(LocalizationManager::FormatAmount(amount));
}

}
