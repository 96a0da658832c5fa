#include "engine/core/locale/Format.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"
#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusPurchasePopup.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesUISettings.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

/// Follows one bonus, with the looks of its kind.
class PremiumBonusWidgetUIModel : public IPremiumBonusWidgetUIModel {
public:
    static void Describe(Type<PremiumBonusWidgetUIModel>& type);

    explicit PremiumBonusWidgetUIModel(const Ref<IPremiumBonusController>& bonus)
        : _bonus(bonus->Model()), _record(_bonus->StaticModel()) {}

    std::string Id() const override { return _record->Id(); }
    eState State() const override { return _bonus->IsUnlocked() ? eState::UNLOCKED : eState::LOCKED; }
    Ref<Sprite> BonusIcon() const override { return _settings->GetBonusIcon(_record->BonusId()); }
    std::string Name() const override { return _settings->GetName(_record->BonusId()); }
    std::string Description() const override { return _settings->GetDescription(_record->BonusId()); }
    Ref<Sprite> StatIcon() const override { return _settings->GetStatIcon(_record->BonusId()); }
    std::string StatTextValue() const override { return Format("+{0:0%}", _record->BonusValue()); }
    Ref<IResourceUIModel> Cost() const override {
        return _resources->GetResourceUIModel(eResource::GEMS, _record->Price());
    }
    bool CanBuy() const override { return _useCases->CanPurchasePremiumBonus(Id()); }

private:
    Inject<IResourcesUIService> _resources;
    Inject<PremiumBonusesUseCases> _useCases;
    Ref<PremiumBonusesUISettings> _settings = Assets::Settings<PremiumBonusesUISettings>();
    Ref<IPremiumBonusModel> _bonus;
    Ref<IPremiumBonusStaticModel> _record;
};

DESCRIBE(PremiumBonusWidgetUIModel) {
    INJECT(_resources, _useCases);
}

class PremiumBonusesUIService : public IPremiumBonusesUIService {
public:
    static void Describe(Type<PremiumBonusesUIService>& type);

    List<Ref<IPremiumBonusWidgetUIModel>> GetPremiumBonuses(const std::string& generatorId) const override {
        if (!_marketSystem->FindController(generatorId)) {
            return {};
        }
        const auto isOfRide = [&](const IPremiumBonusController& bonus) {
            return bonus.Model()->StaticModel()->GeneratorId() == generatorId;
        };
        return _premiumBonusesSystem->FindAll(isOfRide).Select(
            [this](const auto& bonus) -> Ref<IPremiumBonusWidgetUIModel> {
                return _container->Create<PremiumBonusWidgetUIModel>(bonus);
            });
    }

    bool CanBuyPremiumBonus(const std::string& premiumBonusId) const override {
        return _useCases->CanPurchasePremiumBonus(premiumBonusId);
    }

private:
    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<PremiumBonusesUseCases> _useCases;
};

BIND_UI_SERVICE(IPremiumBonusesUIService, PremiumBonusesUIService);

DESCRIBE(PremiumBonusesUIService) {
    INJECT(_container, _marketSystem, _premiumBonusesSystem, _useCases);
}

class PremiumPurchasesPopupUIService : public IPremiumBonusPurchasesPopupUIService {
public:
    static void Describe(Type<PremiumPurchasesPopupUIService>& type);

    Ref<IPremiumBonusWidgetUIModel> GetModel(const std::string& premiumBonusId) const override {
        return _container->Create<PremiumBonusWidgetUIModel>(_premiumBonusesSystem->Find(premiumBonusId));
    }

    void OnPremiumPurchased(const std::string& premiumBonusId) override {
        const auto close = [this](bool isBought) {
            CloseOfferMenu(*_uiSystem, _uiSystem->FindMenu<PremiumBonusPurchasePopup>(),
                           {this, [this, isBought] { OnClosed(isBought); }});
        };
        _useCases->PurchasePremiumBonus(premiumBonusId, {this, close});
    }

private:
    void OnClosed(bool isBought) {
        if (!isBought) {
            _uiSystem->Popups->ShowErrorPopup();
        } else if (const Ref<MarketMenu> menu = _uiSystem->CurrentMenu()) {
            menu->Refresh();
        }
    }

    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<PremiumBonusesUseCases> _useCases;
};

BIND_UI_SERVICE(IPremiumBonusPurchasesPopupUIService, PremiumPurchasesPopupUIService);

DESCRIBE(PremiumPurchasesPopupUIService) {
    INJECT(_container, _uiSystem, _premiumBonusesSystem, _useCases);
}

} // namespace game
