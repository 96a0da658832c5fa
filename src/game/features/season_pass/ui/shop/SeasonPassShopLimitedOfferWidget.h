#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraButton;
class SeasonPassShopLimitedOfferWidget;

/// An offer of the pass in the shop. The rest is to be read only while it is active.
class ISeasonPassShopLimitedOfferWidgetModel : public virtual Object {
public:
    virtual bool IsOfferActive() const = 0;
    virtual std::string GetInAppId() const = 0;
    virtual std::string GetTimeLimitText() const = 0;
    virtual std::string GetOfferPrice() const = 0;
    virtual std::string GetNoDiscountPrice() const = 0;
    virtual std::string GetDiscountPercentage() const = 0;

    virtual bool GivesPremium() const = 0;
    virtual bool GivesElite() const = 0;
    virtual bool GivesPoints() const = 0;
    virtual std::string GetPointAmount() const = 0;
};

class ISeasonPassShopLimitedOfferWidgetEventListener : public virtual Object {
public:
    virtual void OnSeasonPassShopLimitedOfferWidgetClicked(SeasonPassShopLimitedOfferWidget& card) = 0;
};

/// The shop's card of an offer with a time limit. It is there only while the offer is.
class SeasonPassShopLimitedOfferWidget
    : public BaseWidgetOf<ISeasonPassShopLimitedOfferWidgetModel, ISeasonPassShopLimitedOfferWidgetEventListener> {
public:
    static void Describe(Type<SeasonPassShopLimitedOfferWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<Node> _premiumReward;
    Ref<Node> _eliteReward;
    Ref<Node> _pointsReward;
    Ref<Label> _pointsLabel;
    Ref<Label> _timeLimitLabel;
    Ref<Label> _offerPriceLabel;
    Ref<Label> _noDiscountPriceLabel;
    Ref<Label> _discountPercentageLabel;
    Ref<GalvoraButton> _buyButton;
};

} // namespace game
