/*
 * Shows the premium cars as a pool of cards and leads to the season pass. The page fetches the car
 * models and gives them to the pool, and each card picks its locked or unlocked state from its
 * model. The marks for new levels are shared through the research service, so the order of drawing
 * the cards and clearing the marks matters. The season pass buttons are brought up to date on
 * every tick.
 */
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/park/ui/parking/IParkingMenuUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

using eState = IPremiumVehicleWidgetUIModel::eState;

} // namespace

/// A premium car's picture and name.
class PremiumVehicleBaseState : public StateWidget<IPremiumVehicleWidgetUIModel> {
public:
    static void Describe(Type<PremiumVehicleBaseState>& type) { FIELDS(_vehicleImage, _nameLabel); }

    void Refresh() override {
        _nameLabel->SetText(_model->Name());
        _vehicleImage->SetSprite(_model->VehicleIcon());
    }

private:
    Ref<Image> _vehicleImage;
    Ref<Label> _nameLabel;
};

// Picture and name are all a locked card needs, so the base state serves as it is.
class PremiumVehicleLockedState : public StateFor<PremiumVehicleBaseState, eState::LOCKED> {};

/// A car that the player owns.
class PremiumVehicleUnlockedState : public StateFor<PremiumVehicleBaseState, eState::UNLOCKED> {
public:
    static void Describe(Type<PremiumVehicleUnlockedState>& type) {
        FIELDS(_newTab, _levelLabel, _visitorsAmountLabel);
    }

    void Refresh() override {
        // The base fills in the picture and the name, which this override would otherwise leave
        // out.
        StateFor::Refresh();
        _newTab->SetActive(_model->IsNew());
        _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level(), 1));
        _visitorsAmountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->Visitors()));
    }

private:
    Ref<Node> _newTab;
    Ref<Label> _levelLabel;
    Ref<Label> _visitorsAmountLabel;
};

/// The card of a premium car.
class PremiumVehicleWidget : public WidgetWithStates<IPremiumVehicleWidgetUIModel> {
protected:
    void RefreshInternal() override { SetState(_model->State()); }
};

class PremiumVehicleWidgetPool : public WidgetPool<PremiumVehicleWidget, IPremiumVehicleWidgetUIModel> {};

/// The page of the premium cars, with the way to the season pass. Their levels count as seen when it comes into view; a
/// car that was new then stays marked until the next time.
class ParkingVehiclesSubmenu : public SubMenuView<IParkingVehiclesSubmenuUIModel> {
public:
    static void Describe(Type<ParkingVehiclesSubmenu>& type) {
        INJECT(_menuService, _epicResearchesUIService);
        PARTS(_goButton, _goNewSeasonButton, _premiumVehicleWidgetPool);
    }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_goButton->onClick, {this, &ParkingVehiclesSubmenu::OnGoButtonClicked});
        Listen(_goNewSeasonButton->onClick, {this, &ParkingVehiclesSubmenu::OnGoButtonClicked});
        // The cards have to be drawn before the levels are marked as seen. In the other order
        // IsNew would find nothing left to check, and no card would show its mark.
        ShowVehicles();
        _epicResearchesUIService->UpdateResearchLevelsChecks(eResearchType::PREMIUM_CAR);
    }

    // The cards are left alone unless there is something new, because drawing them again after the
    // levels were marked as seen would remove the marks. The levels are not marked as seen here;
    // that waits for the next subscription.
    void RefreshInternal() override {
        RefreshGoButtons();
        if (_epicResearchesUIService->AnyNewLevelsToCheck(eResearchType::PREMIUM_CAR)) { // Won in a menu over this one.
            ShowVehicles();
        }
    }

    // An event can start or end while the page is open, so the buttons follow it on each tick.
    void TickInternal(float deltaTime) override { RefreshGoButtons(); }

private:
    void ShowVehicles() { _premiumVehicleWidgetPool->ShowWidgets(_model->PremiumVehicles()); }

    // The test group decides which button can show, so the two are never visible together. With an
    // active event, the older group gets the first button, and the revamp group gets the second if
    // there is a vehicle reward. In the revamp group without such a reward, both stay hidden.
    void RefreshGoButtons() {
        _goButton->GetNode().SetActive(_model->IsEventActive() && !TestABUtils::SeasonPassRevamp());
        _goNewSeasonButton->GetNode().SetActive(_model->ShowGoNewSeasonButton());
    }

    void OnGoButtonClicked() {
        // Asked again at the press, since the event may have ended after the last tick.
        if (_model->IsEventActive()) {
            _menuService->OpenSeasonEvent();
        }
    }

    Inject<IParkingMenuUIService> _menuService;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Ref<GalvoraButton> _goButton;
    Ref<GalvoraButton> _goNewSeasonButton;
    Ref<PremiumVehicleWidgetPool> _premiumVehicleWidgetPool;
};

REGISTER(PremiumVehicleBaseState);
REGISTER(PremiumVehicleLockedState);
REGISTER(PremiumVehicleUnlockedState);
REGISTER(PremiumVehicleWidget);
REGISTER(PremiumVehicleWidgetPool);
REGISTER(ParkingVehiclesSubmenu);

} // namespace game
