#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class GalvoraUISystem;
class IShopOfferWidgetModel;
class RotatingEventsUIService;

/// The event's pass as a card of the shop.
class IQuestRotatingEventVipOfferMiniMenuUIModel : public virtual Object {
public:
    virtual Ref<IShopOfferWidgetModel> ShopOfferWidgetModel() const = 0;
};

/// That of the running event.
class QuestRotatingEventVipOfferMiniMenuUIModel : public IQuestRotatingEventVipOfferMiniMenuUIModel,
                                                  public RotatingEventUIModel {
public:
    Ref<IShopOfferWidgetModel> ShopOfferWidgetModel() const override;
};

/// Sells what the card offers.
class IQuestRotatingEventVipOfferMiniMenuUIService : public virtual Object {
public:
    virtual Ref<IQuestRotatingEventVipOfferMiniMenuUIModel> GetMenuUIModel() const = 0;

    /// Once it is paid for, the menu gives way to the presentation of the pass.
    virtual void PurchaseOffer(const std::string& inAppId) = 0;
};

/// Sells it as the shop does.
class QuestRotatingEventVipOfferMiniMenuUIService : public IQuestRotatingEventVipOfferMiniMenuUIService {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMiniMenuUIService>& type);

    Ref<IQuestRotatingEventVipOfferMiniMenuUIModel> GetMenuUIModel() const override;
    void PurchaseOffer(const std::string& inAppId) override;

private:
    void OnPurchased();

    Inject<IQuestRelatedRotatingEventUIService> _uiService;
    Inject<Container> _diContainer;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
