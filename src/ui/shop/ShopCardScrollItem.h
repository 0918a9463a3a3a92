#pragma once

#include "progress/UpgradeCardInfo.h"

namespace engine {
class Button;
}

namespace GameFlow {

class NormalButton;
class UpgradeCard;

/// An offer of the shop: cards for a tank or a weapon. Once sold, it turns its back and sleeps until new
/// cards come.
class ShopCardScrollItem : public Component {
    FIELDS(ShopCardScrollItem, Component, stand, card, back, buttonBuy, textPrice, panelCoin, panelGem,
           panelCompeted, coinLook, gemLook, expensiveLook, awakeSeconds)

public:
    Ref<SceneObject> stand;  ///< Leans a little.
    Ref<UpgradeCard> card;
    Ref<Sprite> back;  ///< In place of it.
    Ref<NormalButton> buttonBuy;
    Ref<Text> textPrice;
    Ref<SceneObject> panelCoin;
    Ref<SceneObject> panelGem;
    Ref<SceneObject> panelCompeted;
    std::string coinLook = "green";
    std::string gemLook = "purple";
    std::string expensiveLook = "off";
    int awakeSeconds = 10;  ///< Before new cards come.

    void Init(const UpgradeCardInfo& info, float angle);

    /// Shows its other side, after some seconds.
    void TurnOver(float delay = 0);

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
