#pragma once

#include "legacy/toolkit/numbers/GUINumbersFlexibleCell.h"

namespace GameFlow {

class EventBase;

class GUICoinsCurrency : public GUINumbersFlexibleCell {
    FIELDS(GUICoinsCurrency, GUINumbersFlexibleCell)

public:
    void OnEnable() override;

private:
    void UpdateValue(bool isMore);
};

class GUIGemsCurrency : public GUINumbersFlexibleCell {
    FIELDS(GUIGemsCurrency, GUINumbersFlexibleCell)

public:
    void OnEnable() override;

private:
    void UpdateValue(bool isMore);
};

/// Shows how much the player has of the current event's own currency. Hidden if the event has none.
class GUIEventsCurrency : public GUINumbersFlexibleCell {
    FIELDS(GUIEventsCurrency, GUINumbersFlexibleCell, eventsCurrencyRootLayout, eventsCurrencySprite)

public:
    Ref<SceneObject> eventsCurrencyRootLayout;
    Ref<Sprite> eventsCurrencySprite;

    void OnEnable() override;

private:
    void DrawEvent(const EventBase& event);
};

}
