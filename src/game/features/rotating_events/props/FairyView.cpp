/*
 * Keeps a fairy wandering: a spot is chosen, a path to it is calculated, the fairy flies it, and
 * the end of the path starts the next round. Initialize leaves the figure hidden until one of the
 * spawn methods shows it.
 */
#include "game/features/rotating_events/props/FairyView.h"

#include "game/features/rotating_events/props/Fairy.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"

namespace game {

DESCRIBE(FairyView) {
    INJECT(_marketSystem);
    FIELDS(_fairy, _visualFairy);
}

void FairyView::Initialize() {
    // A view from the pool may still remember a spot from its earlier use, which would be left out
    // of the first choice.
    _lastSpotVisited = nullptr;
    _fairy->Initialize();
    Hide();
}

void FairyView::Hide() {
    _fairy->StopWalking();
    _visualFairy->SetActive(false);
}

void FairyView::Dispose() {
    _fairy->Dispose();
}

void FairyView::SpawnAt(Vec3 point) {
    _visualFairy->SetActive(true);
    _fairy->Teleport(point);
}

void FairyView::SpawnAtRandomSpot() {
    const Ref<Node> spot = ChooseSpot();
    // Without a spot to choose, the fairy appears at the origin.
    SpawnAt(spot ? spot->Position() : Vec3(0));
}

void FairyView::GoToRandomSpot() {
    if (const Ref<Node> spot = ChooseSpot()) {
        const auto fly = [this](const List<Vec3>& path) {
            _fairy->MoveThrough(path, {this, &FairyView::OnPathFinished});
        };
        _fairy->CalculatePath(VisualWorldPosition(), spot->Position(), {this, fly});
    }
}

Ref<Node> FairyView::ChooseSpot() {
    // Leaves out the last chosen spot, so the fairy does not pick the place it is at. On an island
    // with a single spot, the spawn takes it and the following choice finds none.
    const List<Ref<Node>> others = _marketSystem->View()->FairySpots().Where(
        [this](const Ref<Node>& spot) { return spot.Get() != _lastSpotVisited.Get(); });
    if (others.IsEmpty()) {
        return nullptr;
    }
    const Ref<Node> spot = others[Random::Range(0, others.Count())];
    // Recorded when chosen, not on arrival.
    _lastSpotVisited = spot;
    return spot;
}

} // namespace game
