/*
 * Runs the world map from the falling of the curtain to the return to the park. ShowWorldMapMenu()
 * stores the evolution to focus on, PreShow() binds the widgets and starts Open(), and that
 * routine loads the globe while the curtain hides the change. Clicks arrive through the listener
 * interfaces: a selection first rebinds and refreshes the panels, then passes to the menu service,
 * which turns the globe. Leaving runs the other way under a shorter curtain, and _isAwayFromPark
 * makes sure that the park is brought back once per visit.
 */
#include "game/features/world_map/ui/WorldMapMenu.h"

#include "engine/render/Camera.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/features/world_map/ui/WorldMapMenuUIModel.h"
#include "game/features/world_map/ui/WorldMapMenuUIService.h"
#include "game/features/world_map/ui/islands/WorldMapIslandsWidget.h"
#include "game/features/world_map/ui/page/IslandCompletedRewardInfoPopup.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

namespace {

constexpr float FadeSeconds = 0.2f;
// Used for the fall and again for the rise, so leaving takes 0.15 + 0.15 = 0.3 seconds.
constexpr float LeavingFadeSeconds = 0.15f;
constexpr float HudHideSeconds = 0.09f;

} // namespace

DESCRIBE(WorldMapMenu) {
    INJECT(_menuService);
    // The camera is requested by the id "World" and not by its type alone.
    INJECT_ID(_parkCamera, "World");
    PARTS(_brandBonusWidget, _worldMapEvolutionWidget, _worldMapIslandsWidget, _islandCompletedRewardInfoPopup);
    FIELDS(_worldLoadingFadeGroup, _newIslandFadeGroup, _newIslandBackground, _newIslandGradient,
           _newIslandIllustration, _newIslandIcon, _newIslandIconBackground, _newIslandNameLabel,
           _newIslandWindowStayDuration, _newIslandWindowFadeDuration);
}

// The data must be set before ShowMenu(), because PreShow() reads the stored evolution to find its
// island. PreShow() then replaces it with the evolution on which that island opens, so the
// argument decides the island and not the page.
void GalvoraUISystem::ShowWorldMapMenu(const std::string& focusEvolutionId) {
    WorldMapMenu& menu = GetMenu<WorldMapMenu>();
    menu.SetData(focusEvolutionId);
    ShowMenu(menu);
}

// Binds new models to the widgets without refreshing them. Code that changes a page already on
// view has to call Refresh() afterwards, as both Select methods do.
void WorldMapMenu::SetData(const std::string& focusEvolutionId) {
    _islandCompletedRewardInfoPopup->HideInstantly(); // It belongs to the page that leaves.
    _focusEvolutionId = focusEvolutionId;
    // Replaced first, because the bonus and the islands strip take their models from it below.
    Model = _menuService->GetMenuUIModel(focusEvolutionId);
    _brandBonusWidget->SetData(Model->BrandBonusModel());
    _worldMapEvolutionWidget->SetData(_menuService->GetWorldMapEvolutionModel(focusEvolutionId));
    _worldMapIslandsWidget->SetData(Model->IslandsModel());
}

void WorldMapMenu::Refresh() {
    _brandBonusWidget->Refresh();
    _worldMapEvolutionWidget->Refresh();
    _worldMapIslandsWidget->Refresh();
}

// Needs a Model, so SetData() must have run before; PreShow() sees to that when the map opens. The
// reward popup gets its model from the old Model, which works because the island is passed as an
// argument. The globe is told last, once the panels show the new island. Open() asks for the
// instant form behind the curtain, a click on an island for the animated one.
void WorldMapMenu::SelectIsland(const std::string& islandId, bool instantly) {
    _selectedIslandId = islandId;
    ShowModel(*_islandCompletedRewardInfoPopup, Model->GetRewardInfoModel(islandId));
    SetData(_menuService->GetLastEvolutionForIsland(islandId));
    Refresh();
    _worldMapIslandsWidget->Select(islandId, instantly);
    _menuService->SelectIsland(islandId, instantly);
}

// The panels change here, while the service decides about the globe and drops the request during
// an inauguration.
void WorldMapMenu::SelectEvolution(const std::string& evolutionId) {
    SetData(evolutionId);
    Refresh();
    _menuService->SelectEvolution(evolutionId);
}

void WorldMapMenu::EnterIsland(const std::string& islandId) {
    _menuService->EnterIsland(islandId);
}

void WorldMapMenu::InaugurateEvolution() {
    _menuService->InaugurateEvolution();
}

void WorldMapMenu::InaugurateIsland() {
    _menuService->InaugurateIsland();
}

void WorldMapMenu::ShowRewardInfo(const Ref<Node>& showPoint) {
    _islandCompletedRewardInfoPopup->Show(showPoint);
}

void WorldMapMenu::HideRewardInfo() {
    _islandCompletedRewardInfoPopup->Hide();
}

bool WorldMapMenu::CanClose() const {
    return MarketMenu::CanClose() && !_menuService->IsAnimatingInauguration();
}

// The surface stops taking input at once, so that panels still sliding out cannot be pressed.
// ExitWorldFocus() gives the input back.
void WorldMapMenu::FocusOnWorld() {
    _islandCompletedRewardInfoPopup->HideInstantly();
    _isFocusedOnWorld = true;
    _surfaceGroup->SetIsInteractable(false);
    _menuAnimation->Hide();
}

// Open() uses this while the curtain falls, so that the panels are gone before the globe appears
// and can come in later through ExitWorldFocus(). The surface's input is left as it was.
void WorldMapMenu::FocusOnWorldInstantly() {
    _isFocusedOnWorld = true;
    _menuAnimation->HideInstantly();
}

void WorldMapMenu::ExitWorldFocus() {
    _isFocusedOnWorld = false;
    _surfaceGroup->SetIsInteractable(true);
    _menuAnimation->Show();
}

void WorldMapMenu::SetNewIslandWindowVisuals(const std::string& islandId) {
    // Before the first SetData() there is nothing to read from, and the window keeps the visuals
    // it has.
    if (!Model) {
        return;
    }
    _newIslandBackground->SetColor(Model->GetNewIslandBackgroundColor(islandId));
    _newIslandGradient->SetColor(Model->GetNewIslandGradientColor(islandId));
    _newIslandIllustration->SetSprite(Model->GetNewIslandIllustration(islandId));
    _newIslandIcon->SetSprite(Model->GetNewIslandIcon(islandId));
    _newIslandIconBackground->SetColor(Model->GetNewIslandIconBackgroundColor(islandId));
    _newIslandNameLabel->SetText(Model->GetNewIslandName(islandId));
}

// Returned for the caller to place in a longer sequence. The node is activated by a callback
// inside it, not when this method is called, so the window stays away until its turn comes.
Sequence WorldMapMenu::ShowNewIslandWindow() {
    return NewSequence()
        .AppendCallback({this, [this] { _newIslandFadeGroup->GetNode().SetActive(true); }})
        .Append(GalvoreUIAnimations::FadeIn(*_newIslandFadeGroup, _newIslandWindowFadeDuration));
}

Sequence WorldMapMenu::HideNewIslandWindow() {
    // The node is switched off after the fade, since doing it earlier would cut the window off in
    // view.
    return NewSequence()
        .Append(GalvoreUIAnimations::FadeOut(*_newIslandFadeGroup, _newIslandWindowFadeDuration))
        .AppendCallback({this, [this] { _newIslandFadeGroup->GetNode().SetActive(false); }});
}

void WorldMapMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _worldMapEvolutionWidget->SetListener(this);
    // The menu is passed twice because it fills two roles: listener of the strip and listener of
    // the single islands in it.
    _worldMapIslandsWidget->SetListeners(this, this);
}

void WorldMapMenu::PreShow() {
    // The window may have been left active by a sequence that did not reach its end.
    _newIslandFadeGroup->GetNode().SetActive(false);
    SetData(_menuService->GetLastEvolutionForIsland(_menuService->GetIslandFromEvolution(_focusEvolutionId)));
    Refresh();
    // The handle is kept so that StopOpening() can break off the routine if the menu closes before
    // the globe is there.
    _opening = StartLastingRoutine(Open());
}

Routine WorldMapMenu::Open() {
    _worldLoadingFadeGroup->SetAlpha(0);
    _worldLoadingFadeGroup->GetNode().SetActive(true);
    FocusOnWorldInstantly();
    co_await FadeCurtain(1);

    // Set once the curtain is fully down. If the menu closes during the first fade, ReturnToPark()
    // finds the flag false and leaves the park alone; if it closes while the globe loads, the
    // globe is despawned.
    _isAwayFromPark = true;
    _parkCamera->SetComponentEnabled(false);
    UiSystem->HideMainMenu(HudHideSeconds);
    const Promise<bool> isSpawned;
    _menuService->SpawnWorldGlobe(isSpawned.Resolver());
    // The routine waits here until the globe system has answered. On false no island is selected,
    // but the curtain still rises and the panels come back.
    if (co_await isSpawned.Result()) {
        SelectIsland(_menuService->GetIslandFromEvolution(_focusEvolutionId), true);
    }

    co_await FadeCurtain(0);
    _worldLoadingFadeGroup->GetNode().SetActive(false);
    ExitWorldFocus();
    // Must precede the refresh of the header, because ShowsHeader() returns this flag.
    _hasOpened = true;
    UiSystem->RefreshHeader();
}

Routine WorldMapMenu::FadeCurtain(float alpha) {
    co_await Tweens::Fade(*_worldLoadingFadeGroup, alpha, FadeSeconds);
}

void WorldMapMenu::PreHide() {
    _islandCompletedRewardInfoPopup->HideInstantly();
    StopOpening();
}

/// The curtain falls over the globe, and rises from the park.
Sequence WorldMapMenu::HideInternal() {
    // May follow the call in PreHide() without harm, as StopOpening() does nothing once the
    // routine has ended.
    StopOpening();
    const Sequence sequence = NewSequence();
    if (!_isFocusedOnWorld) { // Panels that have left already must not come back just to leave.
        sequence.Append(MarketMenu::HideInternal());
    }
    // The times count from the start of the sequence, however long the panels take. The curtain
    // falls from 0 to 0.15 seconds, the park returns at 0.15 while it covers the screen, and it
    // has risen at 0.3.
    return sequence.Insert(0, UIAnimations::FadeIn(*_worldLoadingFadeGroup, LeavingFadeSeconds))
        .InsertCallback(LeavingFadeSeconds, {this, &WorldMapMenu::ReturnToPark})
        .Insert(LeavingFadeSeconds, UIAnimations::FadeOut(*_worldLoadingFadeGroup, LeavingFadeSeconds));
}

void WorldMapMenu::PostHide() {
    MarketMenu::PostHide();
    // Catches a closing in which the callback of HideInternal() did not run. After a normal one
    // the flag is already false and nothing happens.
    ReturnToPark();
}

void WorldMapMenu::StopOpening() {
    if (_opening.IsRunning()) {
        _opening.Stop();
        // The fade is killed together with the routine; otherwise it could go on changing the
        // alpha that HideInternal() animates.
        Tweens::Kill(*_worldLoadingFadeGroup);
    }
}

void WorldMapMenu::ReturnToPark() {
    // Reads and clears the flag in one step, so of the two callers, HideInternal() and PostHide(),
    // the first does the work and the second falls through.
    if (std::exchange(_isAwayFromPark, false)) {
        _hasOpened = false;
        _menuService->DespawnWorldGlobe({});
        UiSystem->ShowMainMenu(FadeSeconds);
    }
}

} // namespace game
