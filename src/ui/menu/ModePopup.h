#pragma once

#include "engine/ui/Leavable.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

/// Where the player chooses his tank for a kind of match. There may be an advertisement before it and behind
/// it.
class ModePopup : public Popup, public engine::Leavable {
    FIELDS(ModePopup, Popup)

public:
    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void OnBack() override;

private:
    virtual void Prepare() = 0;          ///< Each time it opens.
    virtual void PlayHideAnimation() {}  ///< Of what closes beside the panel.
};

}
