/*
 * Loads the visual that fits the market's evolution and gives the rest of the game access to what
 * stands in it. Initialize makes the loader, RefreshVisuals swaps the visual when the evolution
 * changes, and Dispose unloads it. Nearly all other methods read _currentViewModel, which
 * LoadVisual replaces and which is empty before the first load, after disposal or when a load
 * fails. Some getters answer null or an empty list then, while others need a loaded visual.
 */
#include "game/park/view/MarketView.h"

#include "engine/physics/Collider.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/feedback/WorldNotificationAlert.h"
#include "game/features/legendary_rides/slots/TokenGeneratorSlotView.h"
#include "game/features/orders/OrderBuildingView.h"
#include "game/features/rotating_events/props/CentralStatueLeveling.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/generators/views/TemplateSearch.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/view/MarketVisualModel.h"
#include "game/park/view/VisualCollectionLoader.h"
#include "game/park/visitors/cars/CarVisuals.h"

namespace game {

namespace {

/// Takes no notice of how the zone is turned or scaled.
Vec3 RandomPointIn(const BoxCollider& zone) {
    // Spreads over the width and depth but keeps the height of the centre. With a size of (4, 2,
    // 6), x runs from -2 to 2 and z from -3 to 3 around it.
    const float x = Random::Range(-zone.size.x / 2, zone.size.x / 2);
    const float z = Random::Range(-zone.size.z / 2, zone.size.z / 2);
    return zone.GetNode().Position() + zone.center + Vec3(x, 0, z);
}

} // namespace

DESCRIBE(MarketView) {
    INJECT(_container, _marketSystem);
    FIELDS(_visualFolder, _visualPrefix, _testSuffix);
}

void MarketView::Initialize(const Ref<MarketModel>& model) {
    // Comes first, as it unloads the old visual through the old loader, which is replaced below.
    Dispose();
    _model = model;
    _loader = _container->Create<VisualCollectionLoader>(_visualFolder, _visualPrefix, GetNode());
}

// Returns true when it tried to load a visual for a new evolution, even if that has no
// MarketVisualModel, and false when nothing changed.
bool MarketView::RefreshVisuals() {
    const Ref<MarketEvolutionModel> evolution = _marketSystem->CurrentEvolutionModel();
    if (evolution->evolutionIndex == _lastLevelLoaded) {
        return false;
    }

    // The variant names the visual, while the evolution decides whether to load. Evolutions 3 and
    // 4 with variant 2 both load suffix "2", one after the other.
    LoadVisual(std::to_string(evolution->variantIndex));
    // Stored whatever the outcome, so a failed load is reported once and not tried again until the
    // evolution changes or the view is disposed.
    _lastLevelLoaded = evolution->evolutionIndex;
    if (_currentViewModel) {
        _currentViewModel->Initialize();
    } else {
        Debug::LogErrorFormat("Invalid MarketVisualModel in market level {}",
                              _model->currentIslandModel()->shopsBuilded);
    }
    return true;
}

void MarketView::LoadVisual(const std::string& suffix) {
    // Two evolutions may share a visual, and each gets a fresh one.
    _loader->Unload();
    const Ref<Node> visual = _loader->TryLoad(suffix).instance;
    // Replaced even when loading fails, so that no pointer to the unloaded visual's model stays
    // here.
    _currentViewModel = visual ? visual->GetComponent<MarketVisualModel>() : nullptr;
    _customCarVisuals = visual ? visual->GetComponent<CustomCarVisuals>() : nullptr;
    if (_currentViewModel) {
        _currentViewModel->RefreshReferences();
    }
}

void MarketView::Tick(float deltaTime) {
    if (const auto building = OrderBuildingView()) {
        building->Tick(deltaTime);
    }
}

void MarketView::Dispose() {
    // Must come before the unload, which clears the model that the building is reached through.
    if (const auto building = OrderBuildingView()) {
        building->Dispose();
    }
    EditorUnloadVisual();
    // Makes the next RefreshVisuals load again, even for the same evolution.
    _lastLevelLoaded = NoLevel;
}

// ---- What purchases change ----

void MarketView::RefreshEntrance() {
    _currentViewModel->RefreshEntrance(_marketSystem->HasCurrentIslandGates());
}

void MarketView::RefreshArcadeCenter(bool show) {
    _currentViewModel->RefreshArcadeCenter(show);
}

void MarketView::RefreshOfficeBuilding() {
    const auto orderBuilding = OrderBuildingView();
    // The order building takes the office's place only if the visual has one and the test is on.
    // With the test off the office shows and the order building is hidden, though still refreshed.
    const bool showsOrders = orderBuilding && TestABUtils::Orders();
    SetActiveIfPresent(_currentViewModel->officeBuilding, !showsOrders);
    if (orderBuilding) {
        orderBuilding->GetNode().SetActive(showsOrders);
        orderBuilding->Refresh();
    }
}

void MarketView::SetIsManagerInOffice(bool isInOffice) {
    SetActiveIfPresent(GeneralManager(), isInOffice);
}

void MarketView::ShowManagerNotification() {
    // The test is checked first, so with orders on there is no warning about a missing
    // notification either. Hiding ignores the test, so a notification shown earlier can still be
    // taken away.
    if (!TestABUtils::Orders() && HasManagerNotification()) {
        _currentViewModel->managerNotification->Show();
    }
}

void MarketView::HideManagerNotification() {
    if (HasManagerNotification()) {
        _currentViewModel->managerNotification->Hide();
    }
}

// Warns only when a visual is loaded but lacks the notification; with no visual it quietly answers
// false.
bool MarketView::HasManagerNotification() const {
    if (_currentViewModel && !_currentViewModel->managerNotification) {
        Debug::LogWarning(
            "Current market view does not have a Manager Notification assigned. Notification operation ignored.");
    }
    return _currentViewModel && _currentViewModel->managerNotification;
}

// ---- Buildings and objects ----

Ref<GeneratorViewBase> MarketView::GetGeneratorViewFor(const std::string& zoneId) const {
    // An unknown zone gives null, just as a missing visual does.
    return _currentViewModel ? _currentViewModel->generatorTransforms.GetOr(zoneId) : nullptr;
}

Ref<Node> MarketView::GetTransformFor(const std::string& zoneId) const {
    const Ref<GeneratorViewBase> view = GetGeneratorViewFor(zoneId);
    return view ? Ref<Node>(view->GetNode()) : nullptr;
}

Ref<TokenGeneratorSlotView> MarketView::GetTokenGeneratorSlotView(const std::string& slotId) const {
    return _currentViewModel ? _currentViewModel->GetTokenGeneratorSlotView(slotId) : nullptr;
}

List<Ref<TokenGeneratorSlotView>> MarketView::GetTokenGeneratorSlotViews() const {
    return _currentViewModel ? _currentViewModel->generatorSlotTokensViews.Values()
                             : List<Ref<TokenGeneratorSlotView>>();
}

// The type is written with its namespace because this method has the same name and hides it inside
// the class.
Ref<game::OrderBuildingView> MarketView::OrderBuildingView() const {
    return _currentViewModel ? _currentViewModel->orderBuildingView : nullptr;
}

Ref<CentralStatueLeveling> MarketView::CentralStatue() const {
    return _currentViewModel ? _currentViewModel->centralStatue : nullptr;
}

// Needs a loaded visual, like the other getters that do not check for one. The list belongs to the
// current model, so ask again after the visual changes instead of keeping the reference.
const List<Ref<Node>>& MarketView::CameraBounds() const {
    return _currentViewModel->cameraBounds;
}

Ref<Node> MarketView::ArrivalSight() const {
    return _currentViewModel->arrivalSight;
}

Ref<Node> MarketView::GeneralManager() const {
    return _currentViewModel->generalManager;
}

Ref<Node> MarketView::ArcadeCenter() const {
    return _currentViewModel->ArcadeCenter();
}

const List<Ref<Node>>& MarketView::FairySpots() const {
    return _currentViewModel->fairySpots;
}

const List<Ref<GeneratorDecorationView>>& MarketView::GeneratorDecorationViews() const {
    return _currentViewModel->generatorDecorationViews;
}

const List<Ref<MoneyVanView>>& MarketView::GetMoneyVanViews() const {
    return _currentViewModel->vanViews;
}

// ---- Places for visitors ----

Ref<BoxCollider> MarketView::GetRandomWaitingZone() const {
    if (!_currentViewModel) {
        return nullptr;
    }
    const List<Ref<BoxCollider>>& zones = _currentViewModel->waitingZones;
    // The single waitZone serves visuals that list no zones, and it may be null itself.
    return zones.IsEmpty() ? _currentViewModel->waitZone : zones[Random::Range(0, zones.Count())];
}

Vec3 MarketView::GetRandomWaitingPosition() const {
    if (const Ref<BoxCollider> zone = GetRandomWaitingZone()) {
        return RandomPointIn(*zone);
    }
    if (!_currentViewModel) {
        Debug::LogError("#ERROR _currentViewModel is null");
    }
    Debug::LogError("#ERROR waitZone is null");
    // Callers get a point even without a zone, namely the view's own position.
    return GetNode().Position();
}

Vec3 MarketView::GetGeneratorTeleportPosition() const {
    if (!_currentViewModel) {
        return GetNode().Position();
    }
    // A point set in the visual wins. Without one the position is a random waiting place, so it
    // can differ from call to call.
    if (_currentViewModel->generatorTeleportPoint) {
        return _currentViewModel->generatorTeleportPoint->Position();
    }
    Debug::Log(_currentViewModel->GetNode().Name() +
               " has no generator teleport point, returning random waiting position");
    return GetRandomWaitingPosition();
}

Vec3 MarketView::GetRandomCheckoutWaitingPosition() const {
    return RandomPointIn(*_currentViewModel->checkoutWaitZone);
}

Ref<Node> MarketView::GetExitTransform() const {
    return _currentViewModel->exit;
}

Ref<Node> MarketView::BusBoosterPoint() const {
    return _currentViewModel->busBoosterPoint;
}

const List<Ref<Node>>& MarketView::BusOnFootEntryPath() const {
    return _currentViewModel->busOnFootEntryPath;
}

const List<Ref<Node>>& MarketView::BusOnFootExitPath() const {
    return _currentViewModel->busOnFootExitPath;
}

Ref<Node> MarketView::VIPSpawnPoint() const {
    return _currentViewModel->vipSpawnPoint;
}

const List<Ref<Node>>& MarketView::GetVIPGemsPathPoints() const {
    return _currentViewModel->pointsVIPGems;
}

const List<Ref<Node>>& MarketView::GetVIPMoneyPathPoints() const {
    return _currentViewModel->pointsVIPShops;
}

// ---- Preview ----

void MarketView::OnStart() {
    // Without an injected container the view stands alone, so it loads the visual named by
    // _testSuffix itself.
    if (!_container) {
        EditorLoadVisual();
    }
}

void MarketView::EditorLoadVisual() {
    // Made directly, since there is no container here to create it.
    _loader = New<VisualCollectionLoader>(_visualFolder, _visualPrefix, GetNode());
    LoadVisual(_testSuffix);
}

// Also serves Dispose, and may be called before a loader exists or more than once.
void MarketView::EditorUnloadVisual() {
    if (_loader) {
        _loader->Unload();
    }
    _currentViewModel = nullptr;
}

} // namespace game
