#pragma once

#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidget.h"

namespace game {

class QualitySealController;

/// A panel that sells the current island's seal.
class QualitySealMultiPurposeWidget : public MultiPurposeOfferWidget {
public:
    static void Describe(Type<QualitySealMultiPurposeWidget>& type);

private:
    Offer CurrentOffer() const override;
    std::string DefaultContext() const override { return "VIP"; }

    Inject<QualitySealController> _qualitySealController;
};

} // namespace game
