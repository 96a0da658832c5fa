#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidget.h"
#include "game/features/offers/sales/ui/SaleOfferMenu.h"

namespace game {

/// The base of a menu with a card for each of the sale's packs, which unfold as it opens.
class SalePacksMenu : public SaleOfferMenu, public IInAppOfferPreviewWidgetEventsListener {
public:
    static void Describe(Type<SalePacksMenu>& type);

protected:
    void InitializeInternal() override;
    void ShowPacks(const InAppOfferPreviewUIModels& models);
    void UnfoldPacks();

private:
    Ref<InAppOfferPreviewWidgetPool> _inAppOfferPreviewWidgetPool;
    float _delayStartOpeningOffers = 0.08f;
};

} // namespace game
