#pragma once

#include "game/features/store/ui/InAppMarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class EpicResearchView;
class IInAppsUIService;
class MarketSystem;
class OfferButton;
class PermanentPurchaseService;
class PremiumResearchSystem;
class TimedOfferController;

/// The base of a menu that sells an island's permanent upgrade. While its timed offer runs it counts down.
class TimedOfferMenu : public InAppMarketMenu {
public:
    static void Describe(Type<TimedOfferMenu>& type);

    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

protected:
    virtual const TimedOfferController& Offer() const = 0;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnBuyButtonClick() override;
    void OnPurchaseSuccess(const OfferTakingResult& result) override;
    /// Shows the current island's seal.
    void SetResearch(EpicResearchView& view) const;

    Inject<MarketSystem> _marketSystem;

private:
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<PermanentPurchaseService> _purchaseService;
    Ref<OfferButton> _buyButton;
    Ref<Node> _limitOffer;
    Ref<Label> _limitOfferTimer;
};

} // namespace game
