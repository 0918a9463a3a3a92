#pragma once

#include "progress/UpgradeCardInfo.h"

namespace engine {
class Button;
}

namespace GameFlow {

class NormalButton;
class UpgradeCard;

/// An offer of cards in the shop. After the sale, it shows the back of a card until new cards come.
class ShopCardScrollItem : public Component {
    FIELDS(ShopCardScrollItem, Component, stand, card, back, buttonBuy, textPrice, panelCoin, panelGem,
           panelCompeted, coinLook, gemLook, expensiveLook, awakeSeconds)

public:
    Ref<SceneObject> stand;  ///< The parent of the card's front and back, tilted by a small angle.
    Ref<UpgradeCard> card;
    Ref<Sprite> back;  ///< Visible once the card is sold.
    Ref<NormalButton> buttonBuy;
    Ref<Text> textPrice;
    Ref<SceneObject> panelCoin;
    Ref<SceneObject> panelGem;
    Ref<SceneObject> panelCompeted;
    std::string coinLook = "green";
    std::string gemLook = "purple";
    std::string expensiveLook = "off";
    int awakeSeconds = 10;  ///< The face on the back wakes up this many seconds before new cards come.

    void Init(const UpgradeCardInfo& info, float angle);

    void TurnOver(float delay = 0);  ///< Turns the card over after a delay in seconds.

    void OnCreate() override;
    void OnFrame() override;

private:
    void InitItemValues();
    void ChangeState();
    void RefreshPrice() const;
    void GetButton_OnClick();

    UpgradeCardInfo _currentInfo;
};

}
