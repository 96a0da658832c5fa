/*
 * Declares the data behind an offer's card, and an implementation that is built from two ids and
 * asks services for the rest.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IShopUIService;
class PremiumResearchSystem;

/// An offer beside the machine.
class IGachaponOfferUIModel : public virtual Object {
public:
    // Travels with the widget's click to the menu, which buys the offer under it.
    virtual std::string InAppId() const = 0;
    virtual std::string Title() const = 0;
    virtual std::string Desc() const = 0;
    // When true, the widget turns its card off.
    virtual bool HasPurchased() const = 0;
    virtual std::string Price() const = 0;
};

/// It counts as taken once the player owns its research.
class GachaponOfferUIModel : public IGachaponOfferUIModel {
public:
    static void Describe(Type<GachaponOfferUIModel>& type);

    GachaponOfferUIModel(std::string offerId, std::string premiumResearchId);

    std::string InAppId() const override { return _offerId; }
    std::string Title() const override;
    std::string Desc() const override;
    bool HasPurchased() const override;
    std::string Price() const override;

private:
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<IShopUIService> _shopUIService;
    // Serves as the in-app id, as the key to the price and, in upper case, as part of the text
    // keys.
    std::string _offerId;
    // Used for the ownership check alone.
    std::string _premiumResearchId;
};

} // namespace game
