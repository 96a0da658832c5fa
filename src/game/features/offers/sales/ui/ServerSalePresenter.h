#pragma once

#include "game/features/store/OfferTakingResult.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class IInAppsUIService;
class IRewardsUIService;
class ISaleMenuEventListener;
class SaleDynamicModel;
class SalePresentationView;
class SaleService;
class ServerTimeController;

/// Shows a sale of the server's and sells it, for a popup, a menu or a card of the shop.
class ServerSalePresenter : public BaseWidget {
public:
    static void Describe(Type<ServerSalePresenter>& type);

    /// A sale that lacks a record leaves the screen as it was, and cannot be bought.
    void SetSale(const Ref<SaleDynamicModel>& sale);
    const Ref<SaleDynamicModel>& Sale() const { return _sale; }
    int SecondsLeft() const;

    /// Calls back once the rewards have been shown.
    void Buy(const Action<>& onPresented = {});

private:
    void OnPurchaseSuccess(const SaleDynamicModel& sale, const OfferTakingResult& result, const Action<>& onPresented);

    Inject<SaleService> _saleService;
    Inject<ISaleMenuEventListener> _eventListener;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<ServerTimeController> _serverTime;

    Ref<SalePresentationView> _presentation;
    Ref<Label> _priceLabel;
    Ref<SaleDynamicModel> _sale;
};

} // namespace game
