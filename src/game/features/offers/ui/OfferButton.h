#pragma once

#include "game/features/offers/ui/OfferPriceView.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// The buy button of a product that may be on sale. It follows the offer, and a click means the pack and the price that
/// it last drew: a tap that finds another offer only draws that.
class OfferButton : public GalvoraButton {
public:
    static void Describe(Type<OfferButton>& type);

    /// A model that reads its prices anew at each look.
    void SetOffer(const Ref<IOfferPriceUIModel>& offer);

    /// The pack to buy on a click.
    const std::string& InAppId() const { return _priceView->Shown().inAppId; }

protected:
    void OnClickInvoke() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<OfferPriceView> _priceView;
    Ref<IOfferPriceUIModel> _offer;
};

} // namespace game
