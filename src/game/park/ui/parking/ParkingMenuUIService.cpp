/*
 * Supplies the data of the car park's menu and carries out its purchases. The service finds the
 * generator's controller by id and wraps it in a menu model, which creates a new page model on
 * each request. The page models keep little of their own and mostly read from controllers and
 * services when asked. Those with injected services are created through the container, so each
 * such service has to be named in Describe. Purchases go to the market system, and the way to the
 * season pass goes to the UI system.
 */
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/ui/generators/LevelProgressBarModel.h"
#include "game/park/ui/generators/LevelPurchase.h"
#include "game/park/ui/parking/IParkingMenuUIService.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// The car park's level is the number of its employees.
class ParkingUpgradeProgressBarUIModel : public LevelProgressBarModel {
public:
    // The base class works on the generic model, but the maximum comes from a method of
    // ParkingController, so the controller passed in has to be of that type.
    explicit ParkingUpgradeProgressBarUIModel(const Ref<GeneratorControllerBase>& parking)
        : LevelProgressBarModel(parking->Model()), _parkingController(parking.Cast<ParkingController>()) {}

    double CurrentAmount() const override { return _generator->TotalEmployees(); }
    double MaxAmount() const override { return _parkingController->GetMaxLevelParking(); }

private:
    Ref<ParkingController> _parkingController;
};

class ParkingUpgradesSubmenuUIModel : public IParkingUpgradesSubmenuUIModel {
public:
    static void Describe(Type<ParkingUpgradesSubmenuUIModel>& type) { INJECT(_generatorsUIService); }

    explicit ParkingUpgradesSubmenuUIModel(const Ref<GeneratorControllerBase>& parking) : _parkingController(parking) {}

    // This model has no injected services, so a plain New is enough where the page models need the
    // container.
    Ref<IProgressBarLabelModel> ProgressBarModel() const override {
        return New<ParkingUpgradeProgressBarUIModel>(_parkingController);
    }
    IGeneratorsUIService::Stats StatsModels() const override {
        return _generatorsUIService->GetStats(_parkingController);
    }
    IGeneratorsUIService::Upgrades UpgradeModels() const override {
        return _generatorsUIService->GetUpgrades(_parkingController->GetId());
    }

private:
    Inject<IGeneratorsUIService> _generatorsUIService;
    Ref<GeneratorControllerBase> _parkingController;
};

// Narrows the shared figures page to the VISITORS category and changes nothing else.
class ParkingFiguresSubmenuUIModel : public FiguresSubMenuModel {
public:
    ParkingFiguresSubmenuUIModel() : FiguresSubMenuModel(eResearchCategory::VISITORS) {}
};

// Describes one premium car, whether or not the player has it. Whether it is unlocked and whether
// it is new are asked of the services on each call, while its two research models are looked up
// once, in OnInject.
class PremiumVehicleWidgetUIModel : public IPremiumVehicleWidgetUIModel {
public:
    static void Describe(Type<PremiumVehicleWidgetUIModel>& type) {
        INJECT(_assetProvider, _marketGameDynamicModel, _premiumResearchSystem, _epicResearchesUIService);
    }

    // Only the id is kept here, because the lookups need the injected services and so wait for
    // OnInject.
    explicit PremiumVehicleWidgetUIModel(std::string id) : _id(std::move(id)) {}

    std::string Id() const override { return _id; }
    eState State() const override {
        return _premiumResearchSystem->IsResearchActive(_id) ? eState::UNLOCKED : eState::LOCKED;
    }
    // The key in the sheet is the id in capitals, so an id "red_van" is looked up as "RED_VAN".
    std::string Name() const override { return Localization::Get(ToUpper(_id), LanguageConstants::SHEET_RESEARCHES); }
    Ref<Sprite> VehicleIcon() const override { return _assetProvider->ProvideResourceByName(_staticModel->icon); }
    int Level() const override { return _dynamicModel ? _dynamicModel->level : 0; }
    // A car at level 0 is asked for its bonus at level 1, so a locked card can show what the first
    // level would bring. Fractions are cut off: a bonus of 12.7 shows as 12.
    int Visitors() const override {
        return FloorToInt(_premiumResearchSystem->FindController(_id)->GetBonusInLevel(std::max(Level(), 1)));
    }
    bool IsNew() const override { return _epicResearchesUIService->HasNewLevelToCheck(_id); }

protected:
    // The dynamic model is fetched once. If it was empty here, Level stays 0 in this object even
    // after the player gets the car, and a new model from PremiumVehicles is needed to show the
    // level.
    void OnInject() override {
        _staticModel = _premiumResearchSystem->GetResearchStaticModel(_id);
        _dynamicModel = _marketGameDynamicModel->GetPremiumResearch(_id);
    }

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameDynamicModel> _marketGameDynamicModel;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    std::string _id;
    Ref<PremiumResearchStaticModel> _staticModel;
    Ref<PremiumResearchDynamicModel> _dynamicModel; ///< Empty while the player has none of it.
};

class ParkingVehiclesSubmenuUIModel : public IParkingVehiclesSubmenuUIModel {
public:
    static void Describe(Type<ParkingVehiclesSubmenuUIModel>& type) {
        INJECT(_diContainer, _epicResearchesUIService, _seasonPassEventSystem, _seasonPassRewardsService);
    }

    bool IsEventActive() const override { return _seasonPassEventSystem->IsAnySeasonPassEventActive(); }

    // The checks run from left to right, so the rewards are asked about only while an event is
    // active.
    bool ShowGoNewSeasonButton() const override {
        return IsEventActive() && _seasonPassRewardsService->HasVehicleReward() && TestABUtils::SeasonPassRevamp();
    }

    // Makes new models on every call, in the order of the ids. The lambda names the interface as
    // its return type so that the list holds interface references and not those of the concrete
    // class.
    List<Ref<IPremiumVehicleWidgetUIModel>> PremiumVehicles() const override {
        const List<std::string> ids = _epicResearchesUIService->GetResearchIDsByType(eResearchType::PREMIUM_CAR);
        return ids.Select([&](const std::string& id) -> Ref<IPremiumVehicleWidgetUIModel> {
            return _diContainer->Create<PremiumVehicleWidgetUIModel>(id);
        });
    }

private:
    Inject<Container> _diContainer;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Inject<ISeasonPassEventSystem> _seasonPassEventSystem;
    Inject<IUISeasonPassRewardsService> _seasonPassRewardsService;
};

// Keeps nothing but the controller. Asking twice for a page's model gives two separate objects, so
// a caller that wants to keep one has to hold on to it.
class ParkingMenuUIModel : public IParkingMenuUIModel {
public:
    static void Describe(Type<ParkingMenuUIModel>& type) { INJECT(_diContainer); }

    explicit ParkingMenuUIModel(const Ref<GeneratorControllerBase>& parking) : _parkingController(parking) {}

    std::string ParkingId() const override { return _parkingController->GetId(); }
    Ref<IParkingUpgradesSubmenuUIModel> UpgradesSubmenu() const override {
        return _diContainer->Create<ParkingUpgradesSubmenuUIModel>(_parkingController);
    }
    Ref<IParkingFiguresSubmenuUIModel> FiguresSubmenu() const override {
        return _diContainer->Create<ParkingFiguresSubmenuUIModel>();
    }
    Ref<IParkingVehiclesSubmenuUIModel> VehiclesSubmenu() const override {
        return _diContainer->Create<ParkingVehiclesSubmenuUIModel>();
    }

private:
    Inject<Container> _diContainer;
    Ref<GeneratorControllerBase> _parkingController;
};

class ParkingMenuUIService : public IParkingMenuUIService {
public:
    static void Describe(Type<ParkingMenuUIService>& type) { INJECT(_diContainer, _marketSystem, _uiSystem); }

    Ref<IParkingMenuUIModel> GetMenuUIModel(const std::string& generatorId) override {
        return _diContainer->Create<ParkingMenuUIModel>(_marketSystem->FindController(generatorId));
    }

    // Creates a figures model just to ask it and then drops it. The page uses the same class, so
    // the tab and the page judge by the same category.
    bool ShouldShowFigures() override { return _diContainer->Create<ParkingFiguresSubmenuUIModel>()->IsWorthShowing(); }

    // The generator id is ignored, since these purchases concern the one car park that the market
    // system knows. An upgrade that is none of the three kinds below does nothing. No result comes
    // back: the page learns of a purchase through the message bus.
    void UpgradeGenerator(const std::string&, const std::string& upgrade) override {
        switch (GeneratorUpgradeUtils::ToGeneratorUpgrade(upgrade)) {
        case eGeneratorUpgrade::PARKING_LEVEL:
            BuyOneLevel(*_marketSystem, _marketSystem->parkingController()->GetId());
            break;
        case eGeneratorUpgrade::PARKING_GUARDS:
            _marketSystem->BuyParkingSecurity();
            break;
        case eGeneratorUpgrade::PARKING_CAMERAS:
            _marketSystem->BuyParkingCameras();
            break;
        default:
            break;
        }
    }

    // Both arguments are ignored, because the check is made on the market system as a whole. The
    // page calls it when the button is released and not at each purchase, so a run of purchases
    // ends in one check.
    void CheckRefreshPathfinding(const std::string&, const std::string&) override {
        _marketSystem->CheckRefreshPathfinding();
    }
    void OpenSeasonEvent() override { _uiSystem->ShowSeasonPassMenu(); }

private:
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

REGISTER(ParkingUpgradesSubmenuUIModel);
REGISTER(PremiumVehicleWidgetUIModel);
REGISTER(ParkingVehiclesSubmenuUIModel);
REGISTER(ParkingMenuUIModel);
REGISTER(ParkingMenuUIService);
// Ties the interface to this class, so the menu and its pages can inject the interface without
// knowing the implementation.
BIND_UI_SERVICE(IParkingMenuUIService, ParkingMenuUIService);

} // namespace game
