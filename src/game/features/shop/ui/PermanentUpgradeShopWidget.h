#pragma once

#include "game/features/shop/ui/OwnableShopWidget.h"

namespace game {

/// One that its prefab names: a product, and the premium research that it grants.
class PermanentUpgradeShopWidget : public OwnableShopWidget {
public:
    static void Describe(Type<PermanentUpgradeShopWidget>& type);

    void Refresh() override;

protected:
    void OnBuyButtonClicked() override;

private:
    std::string _inAppId;
    std::string _premiumResearchId;
};

} // namespace game
