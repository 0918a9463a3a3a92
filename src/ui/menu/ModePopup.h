#pragma once

#include "engine/ui/Leavable.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The base class of popups in which the player chooses a tank for a kind of match. An advertisement may
/// appear when the popup opens and when it closes.
class ModePopup : public Popup, public engine::Leavable {
    FIELDS(ModePopup, Popup)

public:
    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void OnBack() override;

private:
    virtual void Prepare() = 0;  ///< Called each time the popup opens.
    virtual void PlayHideAnimation() {}
};

}
