#pragma once

#include "foundation/audio/SoundManager.h"
#include "progress/VibrationManager.h"
#include "ui/menu/settings/SettingsPopup.h"

namespace GameFlow {

/// Connects the buttons of a settings popup (TRefs) with the actions behind them (TView). Belongs to the same
/// object as the popup:
///
///     class PauseController : public SettingsControllerBase<Pause, PausePopup> {
///         FIELDS(PauseController, Component, popup)
template<typename TView, typename TRefs>
class SettingsControllerBase : public Component {
    friend const Type& TypeOf(const SettingsControllerBase*) { return Type::Of<Component>(); }

public:
    Ref<TRefs> popup;  ///< If not set, that of the same object is used.

    void OnStart() override {
        if (!popup)
            popup = GetOwner().template Find<TRefs>();
        Initialization();
    }
    void OnDestroy() override { RemoveListeners(); }

protected:
    TView settings;

    virtual void Initialization() { AddListeners(); }

    virtual void AddListeners() {
        Listen(popup->closeButton.Get(), [this] { settings.ShowBannerOnHide(); });
        Listen(popup->GetButtonRefsByType(SettingsType::Sound), [this] {
            const bool isSoundOn = !SoundManager::Instance().IsSoundsEnabled();
            settings.ChangeSoundSettings(isSoundOn);
            popup->SwitchButtonState(SettingsType::Sound, isSoundOn);
        });
        Listen(popup->GetButtonRefsByType(SettingsType::Music), [this] {
            const bool isMusicOn = !SoundManager::Instance().IsMusicEnabled();
            settings.ChangeMusicSettings(isMusicOn);
            popup->SwitchButtonState(SettingsType::Music, isMusicOn);
        });
        Listen(popup->GetButtonRefsByType(SettingsType::Vibration), [this] {
            const bool isVibrationOn = !VibrationManager::Instance().IsEnabledVibration();
            settings.ChangeVibrationSettings(isVibrationOn);
            popup->SwitchButtonState(SettingsType::Vibration, isVibrationOn);
        });
    }

    /// Removes all subscriptions that Listen has added.
    virtual void RemoveListeners() {
        for (const auto& button : _buttons)
            if (button)
                button->onClick.RemoveAll(this);
        _buttons.clear();
    }

    template<typename Action>
    void Listen(ButtonBase* button, Action action) {
        if (!button)
            return;
        button->onClick.Add(this, std::move(action));
        _buttons.emplace_back(button);
    }

private:
    std::vector<Ref<ButtonBase>> _buttons;
};

}
