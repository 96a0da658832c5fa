/*
 * Connects the toilets' menu to the market. The service looks up the controller for an id and
 * wraps it in a menu model, which passes the same controller on to the upgrades page's model. That
 * page model keeps no figures itself: it builds the bar from the controller's model and takes
 * stats and upgrades from the generators' service. Purchases go the other way, through the service
 * to the market.
 */
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/generators/LevelProgressBarModel.h"
#include "game/park/ui/generators/LevelPurchase.h"
#include "game/park/ui/toilet/IToiletMenuUIService.h"
#include "game/ui/UIServices.h"

namespace game {

class ToiletUpgradesSubMenuModel : public IToiletUpgradesSubMenuModel {
public:
    static void Describe(Type<ToiletUpgradesSubMenuModel>& type) { INJECT(_generatorsUIService); }

    explicit ToiletUpgradesSubMenuModel(const Ref<GeneratorControllerBase>& toilet) : _toiletController(toilet) {}

    // Each call makes a new bar model, so a caller that wants to keep one must hold on to the
    // result.
    Ref<IProgressBarLabelModel> ProgressBarModel() const override {
        return New<ToiletProgressBarLabelModel>(_toiletController->Model());
    }
    IGeneratorsUIService::Stats StatsModels() const override {
        return _generatorsUIService->GetStats(_toiletController);
    }
    IGeneratorsUIService::Upgrades UpgradeModels() const override {
        return _generatorsUIService->GetUpgrades(_toiletController->GetId());
    }

private:
    Inject<IGeneratorsUIService> _generatorsUIService;
    Ref<GeneratorControllerBase> _toiletController;
};

class ToiletMenuUIModel : public IToiletMenuUIModel {
public:
    static void Describe(Type<ToiletMenuUIModel>& type) { INJECT(_diContainer); }

    explicit ToiletMenuUIModel(const Ref<GeneratorControllerBase>& toilet) : _toiletController(toilet) {}

    Ref<IToiletUpgradesSubMenuModel> ToiletUpgradesSubMenuModel() const override {
        // The qualification with game:: is required: inside this class the plain name finds the
        // method itself, which hides the class of the same name. Each call creates another page
        // model around the same controller.
        return _diContainer->Create<game::ToiletUpgradesSubMenuModel>(_toiletController);
    }

private:
    Inject<Container> _diContainer;
    Ref<GeneratorControllerBase> _toiletController;
};

class ToiletMenuUIService : public IToiletMenuUIService {
public:
    static void Describe(Type<ToiletMenuUIService>& type) { INJECT(_marketSystem, _diContainer); }

    Ref<IToiletMenuUIModel> GetMenuUIModel(const std::string& generatorId) override {
        return _diContainer->Create<ToiletMenuUIModel>(_marketSystem->FindController(generatorId));
    }

    void UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) override {
        // The page passes the upgrade as text, which is turned into the enum before a purchase is
        // chosen. Only the two toilet upgrades below lead to one; any other kind is ignored
        // without a report.
        const eGeneratorUpgrade kind = GeneratorUpgradeUtils::ToGeneratorUpgrade(upgrade);
        if (kind == eGeneratorUpgrade::TOILET_BUY_WC) {
            // A stall is bought through the market's employee purchase, so it follows the rules of
            // that call and not those of a level.
            _marketSystem->BuyEmployeeToGenerator(generatorId);
        } else if (kind == eGeneratorUpgrade::TOILET_LEVEL) {
            BuyOneLevel(*_marketSystem, generatorId);
        }
    }

    // Both arguments are ignored, as the request to the market names neither a generator nor an
    // upgrade. UpgradeGenerator does not make this request, so whoever buys has to call it
    // afterwards.
    void CheckRefreshPathfinding(const std::string&, const std::string&) override {
        _marketSystem->CheckRefreshPathfinding();
    }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<Container> _diContainer;
};

REGISTER(ToiletUpgradesSubMenuModel);
REGISTER(ToiletMenuUIModel);
REGISTER(ToiletMenuUIService);
BIND_UI_SERVICE(IToiletMenuUIService, ToiletMenuUIService);

} // namespace game
