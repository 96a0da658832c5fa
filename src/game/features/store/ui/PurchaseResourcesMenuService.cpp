/*
 * Prices missing resources and manager fragments in gems, and sells them. The service creates a
 * model through the container, and the model builds its rows and its price once it is injected. On
 * a buy, the gem spending service gets the price and two callbacks: one converts the model's raw
 * amounts, the other delivers, closing the menu before the caller's callback runs. The price, the
 * conversion and the reward effects all read the same raw maps, so they agree on the amounts.
 */
#include "game/features/store/ui/PurchaseResourcesMenuService.h"

#include "engine/ui/RectTransform.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/managers/ui/ManagerTokensInfoWidget.h"
#include "game/features/store/ui/PurchaseResourcesMenu.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/BasicResourceUIModel.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

/// The fragments of one manager that are missing.
class ManagerTokensInfoWidgetModel : public IManagerTokensInfoWidgetModel {
public:
    ManagerTokensInfoWidgetModel(Ref<Sprite> icon, double fragments) : _icon(std::move(icon)), _fragments(fragments) {}

    Ref<Sprite> Icon() const override { return _icon; }
    std::string Amount() const override { return NumberUtils::ToReadableValue(_fragments); }

private:
    Ref<Sprite> _icon;
    double _fragments;
};

/// Lists and prices what is missing, once it has its services.
class PurchaseResourcesMenuModel : public IPurchaseResourcesMenuModel {
public:
    static void Describe(Type<PurchaseResourcesMenuModel>& type);

    // Takes both maps by value and moves them in, so the model keeps its own amounts. The rows
    // stay empty and the price 0 until `OnInject`.
    PurchaseResourcesMenuModel(Map<std::string, double> managerTokens, Map<eResource, double> resources,
                               bool showParticlesOnPurchase)
        : _managerTokensRaw(std::move(managerTokens)),
          _resourcesRaw(std::move(resources)),
          _showParticlesOnPurchase(showParticlesOnPurchase) {}

    int PurchasePrize() const override { return _purchasePrize; }
    List<Ref<IResourceUIModel>> Resources() const override { return _resources; }
    List<Ref<IManagerTokensInfoWidgetModel>> ManagerTokens() const override { return _managerTokens; }
    const Map<std::string, double>& ManagerTokensRaw() const override { return _managerTokensRaw; }
    const Map<eResource, double>& ResourcesRaw() const override { return _resourcesRaw; }
    bool ShowParticlesOnPurchase() const override { return _showParticlesOnPurchase; }

private:
    // The work waits for this call because the constructor runs before the injected services can
    // be used. Each entry of the maps becomes one row; nothing is filtered out here, so an amount
    // of 0 would be listed too.
    void OnInject() override {
        for (const auto& [resource, amount] : _resourcesRaw) {
            _resources.Add(_resourcesUIService->GetResourceUIModel(resource, amount));
        }
        for (const auto& [id, fragments] : _managerTokensRaw) {
            _managerTokens.Add(New<ManagerTokensInfoWidgetModel>(_managersUIService->GetManagerIcon(id), fragments));
        }
        // One calculation covers both maps, so the price is not a sum over the rows above.
        _purchasePrize = _conversorsUseCases->CalculateConvertPrize(_managerTokensRaw, _resourcesRaw);
    }

    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IGeneratorManagersUIService> _managersUIService;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Map<std::string, double> _managerTokensRaw;
    Map<eResource, double> _resourcesRaw;
    bool _showParticlesOnPurchase;
    List<Ref<IResourceUIModel>> _resources;
    List<Ref<IManagerTokensInfoWidgetModel>> _managerTokens;
    int _purchasePrize = 0;
};

BIND_UI_SERVICE(IPurchaseResourcesMenuService, PurchaseResourcesMenuService);

DESCRIBE(PurchaseResourcesMenuModel) {
    INJECT(_resourcesUIService, _managersUIService, _conversorsUseCases);
}

DESCRIBE(PurchaseResourcesMenuService) {
    INJECT(_gemSpending, _container, _uiSystem, _conversorsUseCases, _currencyRewardsUseCases);
}

Ref<IPurchaseResourcesMenuModel>
PurchaseResourcesMenuService::GetMenuModel(const Map<std::string, double>& managerTokens,
                                           const Map<eResource, double>& resources,
                                           bool showParticlesOnPurchase) const {
    // Made by the container rather than with `New`, since the model needs its services before it
    // can fill its rows and price.
    return _container->Create<PurchaseResourcesMenuModel>(managerTokens, resources, showParticlesOnPurchase);
}

void PurchaseResourcesMenuService::OnBuyButtonCliced(const Ref<IPurchaseResourcesMenuModel>& model,
                                                     const Action<>& onPurchaseSucceed) {
    // Holds the model by value, so the model lives as long as the callback. `answer` goes straight
    // on to `Convert`, and the outcome does not pass through this class.
    const auto convert = [this, model](const Action<bool>& answer) {
        _conversorsUseCases->Convert(model->ManagerTokensRaw(), model->ResourcesRaw(), answer);
    };
    const auto onPaid = [this, model, onPurchaseSucceed] { StartRoutine(*this, Deliver(model, onPurchaseSucceed)); };
    _gemSpending->Pay(model->PurchasePrize(), {this, convert}, {this, onPaid});
}

// The parameters are values, not references: the routine goes on after its starter has returned,
// and keeps its own model and callback over the wait.
Routine PurchaseResourcesMenuService::Deliver(Ref<IPurchaseResourcesMenuModel> model, Action<> onPurchaseSucceed) {
    if (model->ShowParticlesOnPurchase()) {
        // Only resources get an effect. A purchase of 50 of one resource and 3 fragments of a
        // manager shows one, for the 50.
        for (const auto& [resource, amount] : model->ResourcesRaw()) {
            _currencyRewardsUseCases->ShowCurrencyReward(ResourceUtils::ToStaticId(resource), amount,
                                                         _uiSystem->UIContainer().GetNode());
        }
    }
    // Waits for the menu to close, so the callback does not run under it. The menu empties its own
    // callback when it is disposed, but this routine's copy stays.
    co_await _uiSystem->CloseMenu(_uiSystem->GetMenu<PurchaseResourcesMenu>());
    onPurchaseSucceed();
}

} // namespace game
