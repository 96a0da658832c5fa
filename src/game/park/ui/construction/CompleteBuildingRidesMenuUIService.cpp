/*
 * Supplies the menu with the rides under construction and the gem price, and starts the purchase.
 * The model keeps no snapshot: each call asks the construction use cases again, which is what lets
 * the menu poll it on every tick. When the purchase is not possible, a popup offers tokens
 * instead.
 */
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/construction/ConstructionTimeUseCases.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/construction/CompleteBuildingRidesMenu.h"
#include "game/park/ui/statistics/RideStatsWidgetUIModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class CompleteBuildingRidesMenuUIModel : public ICompleteBuildingRidesMenuUIModel {
public:
    static void Describe(Type<CompleteBuildingRidesMenuUIModel>& type) {
        INJECT(_diContainer, _marketSystem, _constructionTimeUseCases);
    }

    int CompleteCost() const override { return _constructionTimeUseCases->GetFinishAllConstructionsWithGemsCost(); }

    List<Ref<IRideStatsWidgetUIModel>> Rides() const override {
        List<Ref<IRideStatsWidgetUIModel>> rides;
        for (const std::string& zone : _constructionTimeUseCases->GetCurrentIslandZonesInConstruction()) {
            const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone);
            // Leaves out zones without a generator model as well as premium and token rides. Of
            // three zones with one premium ride, two are listed; if only premium or token rides
            // are being built, the list is empty and the menu closes.
            if (ride && !ride->IsGeneratorPremium() && !ride->IsGeneratorToken()) {
                // The widget models are new on each call, so they cannot be compared by identity
                // between calls.
                rides.Add(_diContainer->Create<StandardRideStatsWidgetUIModel>(ride));
            }
        }
        return rides;
    }

private:
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<ConstructionTimeUseCases> _constructionTimeUseCases;
};

class CompleteBuildingRidesMenuUIService : public ICompleteBuildingRidesMenuUIService {
public:
    static void Describe(Type<CompleteBuildingRidesMenuUIService>& type) {
        INJECT(_diContainer, _uiSystem, _navigationSystem, _constructionTimeUseCases);
    }

    Ref<ICompleteBuildingRidesMenuUIModel> GetMenuUIModel() override {
        return _diContainer->Create<CompleteBuildingRidesMenuUIModel>();
    }

    void NavigateToRide(const std::string& navigationType, const std::string& id) override {
        _navigationSystem->NavigateToQuestObjective(navigationType, id);
    }

    void CompleteRides(const ICompleteBuildingRidesMenuUIModel& model) override {
        if (!_constructionTimeUseCases->CanPurchaseFinishAllConstructionsWithGems()) {
            // The popup is given the whole cost, not the part that the player lacks.
            _uiSystem->Popups->ShowBuyTokensPopup(model.CompleteCost());
            return;
        }
        // The menu is closed from a callback and not straight after this call, so that it stays
        // open until the purchase reports back.
        _constructionTimeUseCases->TryToPurchaseFinishAllConstructionsWithGems(
            {this, &CompleteBuildingRidesMenuUIService::CloseMenu}, {});
    }

private:
    // Names this menu instead of closing the topmost one, so another menu that has opened above it
    // in the meantime is not closed by mistake.
    void CloseMenu() { StartRoutine(*this, _uiSystem->CloseMenu(_uiSystem->GetMenu<CompleteBuildingRidesMenu>())); }

    Inject<Container> _diContainer;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<UINavigationSystem> _navigationSystem;
    Inject<ConstructionTimeUseCases> _constructionTimeUseCases;
};

REGISTER(CompleteBuildingRidesMenuUIModel);
REGISTER(CompleteBuildingRidesMenuUIService);
BIND_UI_SERVICE(ICompleteBuildingRidesMenuUIService, CompleteBuildingRidesMenuUIService);

} // namespace game
