#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

class IUISeasonPassBonusService;
class MarketButton;

/// What a card sells. The packs that end in "PURCHASED" are the rest of the pack, for the owner of one half; the last
/// two cards only confirm what is owned.
enum class SeasonPassOfferType {
    SEASON_PASS,
    BOOSTER,
    PACK,
    PACK_SEASON_PASS_PURCHASED,
    PACK_BOOSTER_PURCHASED,
    SEASON_PASS_PURCHASED,
    BOOSTER_PURCHASED
};

ENUM_NAMES(SeasonPassOfferType, SEASON_PASS, BOOSTER, PACK, PACK_SEASON_PASS_PURCHASED, PACK_BOOSTER_PURCHASED,
           SEASON_PASS_PURCHASED, BOOSTER_PURCHASED);

class ISeasonPassOfferWidgetEventListener : public virtual Object {
public:
    virtual void OnOfferPurchased(SeasonPassOfferType offerType) = 0;
};

/// The card of one product of the pass. It shows only while that is for sale.
class SeasonPassOfferWidget : public BaseWidget {
public:
    static void Describe(Type<SeasonPassOfferWidget>& type);

    void SetData(const Ref<ISeasonPassOfferWidgetEventListener>& listener);
    virtual void Refresh();

protected:
    void SubscribeToEventsInternal() override;
    /// A discount can begin or end while the card is open.
    void TickInternal(float deltaTime) override { ShowPrice(); }

    Inject<IUISeasonPassBonusService> _seasonPassBonusService;
    SeasonPassOfferType _offerType = SeasonPassOfferType::SEASON_PASS;

private:
    bool ShouldShow() const;
    std::string Price() const;
    void ShowPrice();
    void Buy();

    Ref<MarketButton> _buyButton;
    Ref<Label> _buyLabel;
    Weak<ISeasonPassOfferWidgetEventListener> _offerListener;
};

} // namespace game
