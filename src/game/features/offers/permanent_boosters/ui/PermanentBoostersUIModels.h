#pragma once

#include "game/features/offers/permanent_boosters/ui/IPermanentBoostersUIService.h"

namespace game {

class MarketSystem;
class NoAdsSaleController;
class QualitySealController;

/// Offers nothing before the player has seen some videos; then no ads, and after that the seal.
class PermanentBoostersMultiPurposeWidgetUIModel : public IPermanentBoostersMultiPurposeWidgetUIModel {
public:
    static void Describe(Type<PermanentBoostersMultiPurposeWidgetUIModel>& type);

    eState State() const override;

protected:
    bool CanOfferNoAds() const;
    bool CanOfferSeal() const;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<QualitySealController> _qualitySealController;
};

/// Offers the seal first.
class QualitySealPermanentBoostersMultiPurposeWidgetUIModel : public PermanentBoostersMultiPurposeWidgetUIModel {
public:
    eState State() const override;
};

} // namespace game
