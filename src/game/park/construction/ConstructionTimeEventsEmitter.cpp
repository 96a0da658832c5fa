/*
 * Carries the start and end of a construction over to what the player sees. Each handler first
 * passes the new state to the ride's controller and refreshes an open ride menu, then deals with
 * the menus, then writes a log line. A first build hides the menus and flies the camera to the
 * site, a milestone start closes that ride's menu, and a completion closes a confirmation opened
 * for that ride's construction. The state is read from the ride's model, so the model has to be
 * changed before a handler is called.
 */
#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/store/ui/PurchaseConfirmationMenu.h"
#include "game/hud/MainMenu.h"
#include "game/park/construction/ConstructionTimeServicesInstaller.h"
#include "game/park/construction/IConstructionTimeEventsEmitter.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MenusClosed.h"

namespace game {

/// Closes and reopens the ride, and clears away the menus that offered its construction and no others.
class ConstructionTimeEventsEmitter : public IConstructionTimeEventsEmitter {
public:
    static void Describe(Type<ConstructionTimeEventsEmitter>& type);

    void OnFirstBuildConstructionStarted(const std::string& zone, int researchTokenCost, int durationSeconds) override {
        NotifyConstructionState(zone);
        CenterOnConstruction(zone);
        LogStarted("First build", zone, researchTokenCost, durationSeconds);
    }

    void OnFirstBuildConstructionCompleted(const std::string& zone, bool acceleratedWithGems) override {
        NotifyConstructionState(zone);
        CloseConfirmationOf(zone);
        LogCompleted("First build", zone, acceleratedWithGems);
    }

    void OnConstructionMilestoneStarted(const std::string& zone, int researchTokenCost, int durationSeconds) override {
        NotifyConstructionState(zone);
        CloseRideMenuOf(zone);
        LogStarted("Milestone construction", zone, researchTokenCost, durationSeconds);
    }

    void OnConstructionMilestoneCompleted(const std::string& zone, bool acceleratedWithGems) override {
        NotifyConstructionState(zone);
        CloseConfirmationOf(zone);
        LogCompleted("Milestone construction", zone, acceleratedWithGems);
    }

private:
    static constexpr float DefaultCameraZoom = 0.5f;

    void NotifyConstructionState(const std::string& zone);
    void CenterOnConstruction(const std::string& zone);
    Routine AllowOffersAgain();
    void CloseConfirmationOf(const std::string& zone);
    void CloseRideMenuOf(const std::string& zone);

    static void LogStarted(const char* what, const std::string& zone, int cost, int seconds) {
        // For zone A, a cost of 5 and 60 seconds, a first build logs "#ConstructionTime# First
        // build started. Zone: A, ResearchCost: 5, Duration: 60s".
        Debug::Log(Format("#ConstructionTime# {0} started. Zone: {1}, ResearchCost: {2}, Duration: {3}s", what, zone,
                          cost, seconds));
    }

    static void LogCompleted(const char* what, const std::string& zone, bool withGems) {
        Debug::Log(Format("#ConstructionTime# {0} completed. Zone: {1}, AcceleratedWithGems: {2}", what, zone,
                          withGems ? "True" : "False"));
    }

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ICameraMenuUIService> _cameraService;
};

DESCRIBE(ConstructionTimeEventsEmitter) {
    INJECT(_marketSystem, _uiSystem, _cameraService);
}

void ConstructionTimeEventsEmitter::NotifyConstructionState(const std::string& zone) {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    // Looks only on the current island; a ride elsewhere, or one without a model, is left alone
    // and no menu is refreshed.
    const Ref<GeneratorControllerBase> ride = island ? island->generatorControllers.GetOr(zone) : nullptr;
    if (!ride || !ride->Model()) {
        return;
    }
    ride->OnConstructionStateChanged(ride->Model()->IsConstructionInProgress());
    // The menu is refreshed whichever ride it shows, since its zone is not compared.
    if (const Ref<RideMenu> menu = _uiSystem->FindVisibleMenu<RideMenu>()) {
        menu->Refresh();
    }
}

void ConstructionTimeEventsEmitter::CenterOnConstruction(const std::string& zone) {
    // When menus may not be closed, none of this happens: the camera stays and popups keep their
    // setting.
    if (!_uiSystem->CanCloseMenus()) {
        return;
    }
    // zone is captured by value, because the callback runs after the menus have gone, when the
    // caller's string may no longer exist.
    const auto flyThere = [this, zone] {
        _cameraService->CenterCameraOnGenerator(zone, DefaultCameraZoom);
        StartRoutine(*this, AllowOffersAgain());
    };
    // Order matters: popups are switched off before the hiding begins, so that none comes up as
    // the menus close. Once the hiding has ended, the callback moves the camera and starts the
    // routine that switches them on again.
    _uiSystem->GetMainMenu().SetOneShotPopup(false);
    NewSequence().Append(_uiSystem->HideAllMenus()).AppendCallback({this, flyThere});
}

/// But not as these menus close: the player is looking at the site.
Routine ConstructionTimeEventsEmitter::AllowOffersAgain() {
    // Switching popups on before this wait is over would undo the block set in
    // CenterOnConstruction.
    co_await MenusClosed(_uiSystem);
    _uiSystem->GetMainMenu().SetOneShotPopup(true);
}

void ConstructionTimeEventsEmitter::CloseConfirmationOf(const std::string& zone) {
    const Ref<PurchaseConfirmationMenu> menu = _uiSystem->FindVisibleMenu<PurchaseConfirmationMenu>();
    // Source and zone both have to match, so a confirmation for another purchase, or for
    // construction in zone B when zone A is done, stays open.
    if (menu && menu->Source() == ePurchaseConfirmationSource::RIDE_CONSTRUCTION_TIME &&
        menu->Data().sourceId == zone) {
        StartRoutine(*this, _uiSystem->CloseMenu(menu));
    }
}

void ConstructionTimeEventsEmitter::CloseRideMenuOf(const std::string& zone) {
    const Ref<RideMenu> menu = _uiSystem->FindVisibleMenu<RideMenu>();
    if (menu && menu->RideId() == zone) {
        StartRoutine(*this, _uiSystem->CloseMenu(menu));
    }
}

void ConstructionTimeServicesInstaller::InstallEventsEmitter(Container& container) {
    container.Bind<IConstructionTimeEventsEmitter>().To<ConstructionTimeEventsEmitter>();
}

} // namespace game
