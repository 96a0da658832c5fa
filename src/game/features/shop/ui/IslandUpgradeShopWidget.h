/*
 * Base for offers that belong to the current island. A derived class gives the purchase context
 * and calls ShowIslandOffer from its Refresh, while buying is handled here.
 */
#pragma once

#include "game/features/shop/ui/OwnableShopWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IslandStaticModel;
class MarketSystem;
class PermanentPurchaseService;
class RotatingEventsService;

/// One that each island has of its own.
class IslandUpgradeShopWidget : public OwnableShopWidget {
public:
    static void Describe(Type<IslandUpgradeShopWidget>& type);

protected:
    virtual std::string Context() const = 0;

    void Buy(const std::string& inAppId) override;
    // Looked up anew on each call, so the result follows a change of island.
    const IslandStaticModel& Island() const;
    void ShowIslandOffer(const std::string& name, const std::string& icon, eProduct product, bool isOwned);

    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEventsService;

private:
    Inject<PermanentPurchaseService> _purchaseService;
    Ref<Label> _nameLabel;
    Ref<Label> _parkLabel;
    Ref<Image> _mainIcon;
};

} // namespace game
