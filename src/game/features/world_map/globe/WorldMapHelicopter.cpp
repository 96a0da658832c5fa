/*
 * Flies a helicopter from one point of the globe to another. The public move methods turn
 * evolutions into points relative to the globe's centre, and all of them end in one routine that
 * plays the take-off, moves the pivot frame by frame, plays the landing and calls back. _isMoving
 * guards the whole flight, while _isWaitingFinishAnim holds the routine until the animator reports
 * that a state has finished.
 */
#include "game/features/world_map/globe/WorldMapHelicopter.h"

#include "engine/animation/Animator.h"
#include "engine/core/Slerp.h"
#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionController.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"

#include <glm/geometric.hpp>

namespace game {

namespace {

constexpr float SlowestSpeed = 0.001f;
// The share of the path to look ahead for a heading: on an arc of 90 degrees, 0.9 degrees.
constexpr float LookAheadFraction = 0.01f;

} // namespace

DESCRIBE(WorldMapHelicopter) {
    FIELDS(_helicopterPivot, _animator, _upAnimName, _downAnimName, _globeCenter, _globeRadius, _movementSpeed,
           _evolutionToBehindDesiredLerp, _behindToEvolutionDesiredLerp);
}

void WorldMapHelicopter::Initialize() {
    _isMoving = false;
    _isWaitingFinishAnim = false;
}

void WorldMapHelicopter::Dispose() {
    // Stopped before the flags are reset. If _isMoving stayed true, every later order would be
    // dropped.
    _travelRoutine.Stop();
    Initialize();
}

void WorldMapHelicopter::MoveHelicopterBetweenEvolutions(const WorldGlobeEvolutionController& fromEvolution,
                                                         const WorldGlobeEvolutionController& toEvolution,
                                                         const Action<>& onTravelFinished) {
    MoveHelicopterFromToRelativePosition(RelativePositionOf(fromEvolution), RelativePositionOf(toEvolution),
                                         onTravelFinished);
}

void WorldMapHelicopter::MoveHelicopterFromEvolutionToBehind(const WorldGlobeEvolutionController& fromEvolution,
                                                             const Action<>& onTravelFinished) {
    const Vec3 node = RelativePositionOf(fromEvolution);
    // Opposite points make the lerp a share of half a turn: 1 ends on the far side, 0.5 a quarter
    // turn away.
    MoveHelicopterFromToRelativePosition(node, Slerp(node, -node, _evolutionToBehindDesiredLerp), onTravelFinished);
}

void WorldMapHelicopter::MoveHelicopterFromBehindToEvolution(const WorldGlobeEvolutionController& toEvolution,
                                                             const Action<>& onTravelFinished) {
    const Vec3 node = RelativePositionOf(toEvolution);
    MoveHelicopterFromToRelativePosition(Slerp(node, -node, _behindToEvolutionDesiredLerp), node, onTravelFinished);
}

void WorldMapHelicopter::MoveHelicopterFromToRelativePosition(Vec3 start, Vec3 end, const Action<>& onTravelFinished) {
    if (!_isMoving) {
        _travelRoutine.Stop();
        _travelRoutine = StartRoutine(Travel(start, end, onTravelFinished));
    }
}

void WorldMapHelicopter::OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    _isWaitingFinishAnim = false;
}

Routine WorldMapHelicopter::Travel(Vec3 start, Vec3 end, Action<> onTravelFinished) {
    _isMoving = true;
    // Placed before it is shown, so that it does not appear where the last flight ended.
    Place(start, end, 0);
    Show();
    co_await PlayAndWait(_upAnimName);

    // The distance is the chord, not the arc: a quarter turn at radius 10 is about 14.1 units,
    // which takes about 2.8 seconds at speed 5. A speed at or below SlowestSpeed gives 0, which
    // skips the loop and its division.
    const float duration = _movementSpeed > SlowestSpeed ? glm::distance(start, end) / _movementSpeed : 0;
    for (float elapsed = 0; elapsed < duration; elapsed += Time::DeltaTime()) {
        Place(start, end, elapsed / duration);
        co_await NextFrame();
    }

    co_await PlayAndWait(_downAnimName);
    Hide();
    // Cleared before the callback, since an order given inside it would otherwise be dropped.
    _isMoving = false;
    onTravelFinished();
}

Routine WorldMapHelicopter::PlayAndWait(std::string state) {
    _animator->Play(state);
    SetReportersListener(this);
    // Set last, so that only a report arriving after this point ends the wait.
    _isWaitingFinishAnim = true;
    co_await Until([this] { return !_isWaitingFinishAnim; });
    SetReportersListener(nullptr);
}

void WorldMapHelicopter::SetReportersListener(const Ref<IAnimationFinishListener>& listener) {
    for (const Ref<FinishReporter>& reporter : _animator->GetBehaviours<FinishReporter>()) {
        reporter->listener = listener;
    }
}

void WorldMapHelicopter::Place(Vec3 start, Vec3 end, float fraction) {
    const Vec3 here = Slerp(start, end, fraction);
    const Vec3 ahead = Slerp(start, end, fraction + LookAheadFraction);
    // In order of preference: along the arc, straight towards the end, or as it faces now. The
    // first two are zero when their points coincide, as when start equals end, and a zero vector
    // gives no rotation to look along.
    const List<Vec3> headings{Normalized(ahead - here), Normalized(end - start), _helicopterPivot->Forward()};
    const Vec3 forward = headings.FindOrDefault([](Vec3 heading) { return heading != Vec3(0); });
    _helicopterPivot->SetPosition(_globeCenter->Position() + here);
    // Up points away from the globe's centre, so the helicopter stays level with the ground below
    // it.
    _helicopterPivot->SetRotation(LookRotation(forward, Normalized(here)));
}

Vec3 WorldMapHelicopter::RelativePositionOf(const WorldGlobeEvolutionController& evolution) const {
    // Keeps only the direction and puts the point on the sphere: an offset of (0, 3, 4) with
    // radius 10 becomes (0, 6, 8).
    return Normalized(evolution.View()->PivotPosition() - _globeCenter->Position()) * _globeRadius;
}

} // namespace game
