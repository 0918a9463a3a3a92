#pragma once

#include "progress/gifts/IGarageBoxAccount.h"

namespace GameFlow {

/// The boxes on the player's account at our service, once it has told about the player and its shop.
class GarageBoxAccount : public IGarageBoxAccount {
public:
    GarageBoxAccount();
    ~GarageBoxAccount() override;

    bool IsInitialized() const override { return _hasUser && _hasShop; }
    std::vector<GarageBoxDescription> GetDescriptions() const override;
    std::vector<GarageBoxOnAccount> GetBoxes() const override;
    DateTime GetServerTime() const override;
    void StartChestTimer(const std::string& id, std::function<void()> onStarted) override;

private:
    void Know(bool& part);

    bool _hasUser = false;
    bool _hasShop = false;
};

}
