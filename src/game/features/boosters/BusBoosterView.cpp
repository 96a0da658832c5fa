/*
 * Moves a bus by its animator while announcing the same drive to the car traffic. Drive plans a
 * rough path, hands it to CarTraffic and waits the seconds it gets back before switching
 * "isVisible"; the animator's report of the end then runs the stored callback. The factory lends
 * views from the gameplay pool and places them at the bus stop, and that position is where the
 * planned path ends or begins.
 */
#include "game/features/boosters/BusBoosterView.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/cars/CarTraffic.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"

namespace game {

namespace {

/// Only one bus is on the road at a time, and cars count from 0.
constexpr int IdInTraffic = -1;
constexpr float HalfToMiddle = 1.85f;

/// What the animator "BoosterBus" does, in outline.
List<UnitWalkSegment> PlanDrive(Vec3 stop, bool drivesIn, double startTime) {
    constexpr double Seconds = 4.5;
    constexpr int Pieces = 15;
    const auto positionAt = [&](int piece) {
        // Progress is 1 at the far end and 0 at the stop. As distance goes with its square, the
        // bus slows down on the way in: 50, then about 43.6, and at last 0.2 and 0. On the way out
        // it gathers speed by the same steps.
        const float progress = static_cast<float>(drivesIn ? Pieces - piece : piece) / Pieces;
        const float distance = 50 * progress * progress;
        // The sideways shift grows from 0 at a distance of 1 to the full 1.6 at 9; at 5 it is 0.8.
        const float toLane = 1.6f * InverseLerp(1, 9, distance);
        // It comes from the negative side of x and leaves towards the positive, so it never turns
        // round.
        return stop + Vec3(drivesIn ? -distance : distance, 0, -toLane);
    };
    List<UnitWalkSegment> way;
    for (int piece = 0; piece < Pieces; ++piece) {
        way.Add(UnitWalkSegment::Straight(startTime + piece * Seconds / Pieces, positionAt(piece),
                                          positionAt(piece + 1), Seconds / Pieces));
    }
    return way;
}

} // namespace

DESCRIBE(BusBoosterView) {
    INJECT(_traffic, _unitWalkSystem);
}

void BusBoosterView::OnAnimationFinished(Animator&, const AnimatorStateInfo&, int) {
    // Emptied before it runs, so that a callback which starts another drive does not have its new
    // one wiped.
    std::exchange(_onFinished, {})();
}

void BusBoosterView::OnDisable() {
    // It may have been called off in the middle of a trip.
    _departure.Kill();
    // A trip that is called off does not report an end.
    _onFinished = {};
    if (const Ref<Animator> animator = GetComponent<Animator>()) {
        // The view will be lent again. If the flag stayed set, the next EnterParking would change
        // nothing in the animator.
        animator->SetBool("isVisible", false);
    }
}

void BusBoosterView::Drive(bool isVisible, const Action<>& onFinished) {
    const Ref<Animator> animator = GetComponent<Animator>();
    if (!animator) {
        Debug::LogError("_animator is null on BusBoosterView.EnterParking");
        return;
    }
    _onFinished = onFinished.Weakly();

    const List<UnitWalkSegment> way = PlanDrive(GetNode().Position(), isVisible, _unitWalkSystem->CurrentTime());
    // The path is planned as if the bus left now; the wait that comes back holds the animator
    // until the traffic lets it go.
    const float waitSeconds = _traffic->Enter(IdInTraffic, way, {.halfToMiddle = HalfToMiddle});
    _departure = NewSequence()
                     .SetId("Gameplay")
                     .SetLink(*this)
                     .AppendInterval(waitSeconds)
                     .AppendCallback({this, [animator, isVisible] { animator->SetBool("isVisible", isVisible); }});
}

DESCRIBE(BusBoosterViewFactory) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_marketSystem);
}

Ref<BusBoosterView> BusBoosterViewFactory::Create(const std::string& busId) {
    const Ref<Node> stop = _marketSystem->View()->BusBoosterPoint();
    if (!stop) {
        return nullptr;
    }
    // The pool looks the view up by name, so each kind of bus needs one called after its id.
    const auto view =
        _gameplayPool->Provide<BusBoosterView>(Format(VIEW_NAME_TEMPLATE, StringUtils::ToPascalCase(busId)));
    if (view) {
        // Must come before any drive, because the path is planned from the node's position.
        view->GetNode().SetPosition(stop->Position());
    }
    return view;
}

void BusBoosterViewFactory::Dispose(BusBoosterView& view) {
    _gameplayPool->unloadObject(view.GetNode());
}

} // namespace game
