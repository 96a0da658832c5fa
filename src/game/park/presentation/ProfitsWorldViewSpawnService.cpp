/*
 * Keeps one pooled income label for each qualifying ride of the current island, in a map by ride
 * id. SpawnViews walks the island's zones, spawns the labels that are lacking and repositions them
 * all, asking the position service for each place. The map and the pool must change together:
 * whatever despawns the widgets also clears the map, or later calls would move labels that the
 * pool has taken back.
 */
#include "game/park/presentation/ProfitsWorldViewSpawnService.h"

#include "engine/scene/Node.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/presentation/ProfitsWorldViewPositionService.h"
#include "game/ui/widgets/stats/IncomePerMinuteWidget.h"

namespace game {

namespace {

/// A label stands back from its point against this direction, which lifts it clear of the ride.
const Vec3 OffsetDirection{0.36f, -0.73f, -0.58f};
// The direction is about one unit long, so this is nearly the true distance. Subtracting it moves
// a label by (-1.8, 3.65, 2.9): a point at (10, 0, 10) puts it at (8.2, 3.65, 12.9).
constexpr float OffsetMetres = 5;

bool ShowsItsIncome(const GeneratorModelBase& generator) {
    return generator.IsBuilt() && generator.IsAttractionRide() && !generator.IsGeneratorToken() &&
           !generator.IsGeneratorPremium();
}

} // namespace

DESCRIBE(ProfitsWorldViewSpawnService) {
    INJECT(_pool, _container, _marketSystem, _tokenSlots, _positionService);
}

void ProfitsWorldViewSpawnService::Initialize() {
    _labels.Clear();
    _pool->Initialize();
}

// It only adds and moves labels. One whose ride no longer qualifies stays until HideViews.
void ProfitsWorldViewSpawnService::SpawnViews() {
    for (const auto& [zone, generator] : _marketSystem->CurrentIslandModel()->zones) {
        if (!ShowsItsIncome(*generator)) {
            continue;
        }
        const std::string& shopId = generator->TemplateId();
        if (!_labels.Contains(shopId)) {
            SpawnView(shopId);
            // The ride's new template may not have found its place yet.
            StartRoutine(*this, RepositionAtEndOfFrame(shopId));
        }
        RepositionView(shopId);
    }
}

// Callers check first that the ride has no label, since a second one would take the first one's
// entry in the map. An id with no ride adds nothing.
void ProfitsWorldViewSpawnService::SpawnView(const std::string& shopId) {
    if (const Ref<GeneratorControllerBase> ride = FindRide(shopId, *_marketSystem, *_tokenSlots)) {
        _labels.Set(shopId, _pool->SpawnWidget(_container->Create<IncomePerMinuteWidgetUIModel>(ride->Model())));
    }
}

void ProfitsWorldViewSpawnService::RepositionView(const std::string& shopId) {
    // The label can be gone by the time the end-of-frame routine gets here, if HideViews ran in
    // the same frame.
    const Ref<IncomePerMinuteWidget> label = _labels.GetOr(shopId);
    if (!label) {
        return;
    }
    const std::optional<Vec3> position = _positionService->GetPositionForProfitsWorldView(shopId);
    label->GetNode().SetActive(position.has_value());
    if (position) {
        label->GetNode().SetPosition(*position - OffsetDirection * OffsetMetres);
        label->Refresh();
    }
}

void ProfitsWorldViewSpawnService::RefreshViews() {
    _pool->RefreshWidgets();
}

void ProfitsWorldViewSpawnService::HideViews() {
    _pool->DespawnWidgets();
    _labels.Clear();
}

void ProfitsWorldViewSpawnService::Dispose() {
    if (_pool) { // It may have gone with the scene.
        _pool->Dispose();
    }
    _labels.Clear();
}

// The id is taken by value because the routine outlives the call that started it, and a reference
// might not.
Routine ProfitsWorldViewSpawnService::RepositionAtEndOfFrame(std::string shopId) {
    co_await EndOfFrame();
    RepositionView(shopId);
}

} // namespace game
