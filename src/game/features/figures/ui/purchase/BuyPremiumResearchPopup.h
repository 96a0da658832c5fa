/*
 * Declares the purchase popup for a card of tokens. It overrides only the buying step of its base
 * and keeps the details of the offer between SetData and the answer to the payment.
 */
#pragma once

#include "game/features/shop/ui/PurchasePopup.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class ConversorsUseCases;
class GalvoraDraftSystem;
class GemSpendingService;
class IEpicResearchesUIService;
class PremiumResearchStaticModel;

/// Asks before the tokens of a card of the shop's draft are bought.
class BuyPremiumResearchPopup : public PurchasePopup {
public:
    static void Describe(Type<BuyPremiumResearchPopup>& type);

    // Must precede Buy, which uses the stored id, quantity and price without checking them.
    void SetData(const Ref<PremiumResearchStaticModel>& research, int quantity, int price);

protected:
    void Buy() override;

private:
    void OnBought();

    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<GalvoraDraftSystem> _draftSystem;
    Inject<GemSpendingService> _gemSpending;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Ref<Label> _descriptionLabel;
    Ref<Label> _quantityLabel;
    Ref<Image> _bonusIcon;
    Ref<Label> _bonusNameLabel;
    Ref<Label> _bonusLabel;
    Ref<PremiumResearchStaticModel> _premiumResearchStaticModel;
    // A copy of the research's id, used for the conversion and for analytics.
    std::string _draftElementId;
    int _quantity = 0;
    // The price in gems for the whole quantity, not for one token.
    int _price = 0;
};

} // namespace game
