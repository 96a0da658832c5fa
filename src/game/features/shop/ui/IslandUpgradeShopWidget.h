#pragma once

#include "game/features/shop/ui/OwnableShopWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class IGalvoraInAppPurchaseAdapter;
class IRewardsUIService;
class IslandStaticModel;
class MarketSystem;
class RotatingEventsService;
struct OfferTakingResult;

/// One that each island has of its own.
class IslandUpgradeShopWidget : public OwnableShopWidget {
public:
    static void Describe(Type<IslandUpgradeShopWidget>& type);

protected:
    virtual std::string Context() const = 0;

    void Buy(const std::string& inAppId) override;
    const IslandStaticModel& Island() const;
    void ShowIslandOffer(const std::string& name, const std::string& icon, eProduct product, bool isOwned);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEventsService;

private:
    void OnBought(const std::string& inAppId, const OfferTakingResult& result);

    Inject<IGalvoraInAppPurchaseAdapter> _inAppAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Ref<Label> _nameLabel;
    Ref<Label> _parkLabel;
    Ref<Image> _mainIcon;
};

} // namespace game
