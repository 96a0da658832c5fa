#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// One offer of the pass for a limited time.
class ISeasonPassOfferMenuUIModel : public virtual Object {
public:
    virtual std::string GetInAppId() const = 0;
    virtual Ref<Sprite> GetOfferIcon() const = 0;
    virtual std::string GetOfferPrice() const = 0;
    virtual std::string GetNoDiscountPrice() const = 0;
    virtual std::string GetOfferDiscountPercentage() const = 0;

    virtual bool HasPremiumReward() const = 0;
    virtual bool HasEliteReward() const = 0;
    virtual bool HasPointsReward() const = 0;
    virtual std::string GetPointsReward() const = 0;
};

class ISeasonPassOfferMenuUIService : public virtual Object {
public:
    /// Empty unless the current pass has that offer.
    virtual Ref<ISeasonPassOfferMenuUIModel> GetMenuUIModel(const std::string& offerId) = 0;
    /// Calls back once what was bought has been presented.
    virtual void BuyOffer(const std::string& offerId, const Action<>& onBought) = 0;
};

} // namespace game
