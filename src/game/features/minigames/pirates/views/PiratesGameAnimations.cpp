/*
 * Runs the chests' movements as routines: the drop, the closing and shuffle, the opening of the
 * rest, the sinking, and the sweep past earlier levels. SetData gives it the model and the views
 * and puts each chest into its slot, so it has to come before any of them. The routines wait on
 * the model's pause, and the showing and the shuffle also wait until the player can see the
 * chests. They share one sequence, _move, which Dispose kills. OnChestFinishOpen counts the
 * finished openings, and SimulateOpenChestsAnimations waits for that count.
 */
#include "game/features/minigames/pirates/views/PiratesGameAnimations.h"

#include "engine/tween/Tweens.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/utils/MathUtil.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/pirates/PiratesChestController.h"
#include "game/features/minigames/pirates/PiratesGameModel.h"
#include "game/features/minigames/pirates/views/PiratesChestView.h"
#include "game/features/minigames/pirates/views/PiratesGameChestsContainer.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/tutorials/TutorialDialog.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/GalvoraSounds.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr float WaitingHeight = 55; ///< From lower down, their shadows would lie on the sea.
constexpr float DropSeconds = 0.5f;
constexpr float DropOvershoot = 0.6f;
constexpr float SinkSeconds = 1;
constexpr float Swerve = 0.28f; ///< A share of the way.
// Bounds the redraws, so that the loop ends even if each draw repeats the last order. That order
// is then used again.
constexpr int MostDraws = 100;
constexpr float FindAgainSeconds = 0.5f; ///< For the eye to return to its chest.

List<int> Indices(int count) {
    List<int> indices;
    while (indices.Count() < count) {
        indices.Add(indices.Count());
    }
    return indices;
}

/// For each chest, the slot that it goes to.
List<int> ShuffleIndexes(eShuffleAnimation kind, int move, int count) {
    List<int> targets = Indices(count);
    if (kind == eShuffleAnimation::RANDOM) {
        MathUtil::Shuffle(targets);
        return targets;
    }
    const bool isInverse = kind == eShuffleAnimation::INVERSE_DISPLACEMENT ||
                           (kind == eShuffleAnimation::RANDOM_DISPLACEMENT && Random::Range(0, 2) == 0);
    // The shift grows by one with each move. With three chests, move 0 sends chests 0, 1, 2 to
    // slots 1, 2, 0. The inverse adds 3 - 1 = 2 instead and sends them to 2, 0, 1. Adding count -
    // shift keeps the sum from going below zero before the remainder is taken.
    const int shift = (move + 1) % count;
    return targets.Select([&](int index) { return (index + (isInverse ? count - shift : shift)) % count; });
}

List<int> DrawOtherTargets(const List<eShuffleAnimation>& kinds, int move, int count, const List<int>& previous) {
    List<int> targets = previous;
    // Targets are slots, not steps, so the same list twice would leave the chests standing still.
    // It can happen with different kinds: for three chests, the inverse at move 0 and the forward
    // shift at move 1 both give 2, 0, 1. Before the first move the previous list is empty, so at
    // least one draw is made.
    for (int draw = 0; draw < MostDraws && targets == previous; ++draw) {
        targets = ShuffleIndexes(ArrayUtils::SafeGet(kinds, Random::Range(0, kinds.Count())), move, count);
    }
    return targets;
}

} // namespace

DESCRIBE(PiratesGameAnimations) {
    INJECT(_uiSystem, _audioSystem, _tutorialSystem);
    FIELDS(_chestsContainer, _levelsVerticalSpacing, _sweepAnimationDuration, _overlapBetweenLevelsSweep,
           _sweepStartVerticalOffset, _sweepLevelsVerticalSpacing, _shuffleEase);
}

void PiratesGameAnimations::Initialize() {
    _blockSuffle = false;
    // The count goes back to zero only here, not when a new level's chests are set.
    _visualOpenedChests = 0;
}

void PiratesGameAnimations::Dispose() {
    // The routines stop first, so that none of them can go on to its next step and start another
    // move after the kill.
    StopAllRoutines();
    _move.Kill();
    _chestViews.Clear();
}

void PiratesGameAnimations::SetData(const Ref<IPiratesGameModel>& model,
                                    const List<Ref<IPiratesChestController>>& chests) {
    _model = model;
    _chestViews = chests.Select([](const auto& chest) { return Ref<IPiratesChestView>(chest->View()); });
    _chestsContainer->SetChestParents(_chestViews);
}

void PiratesGameAnimations::OnChestFinishOpen() {
    ++_visualOpenedChests;
}

void PiratesGameAnimations::AnimateLevelChests(const Action<>& onComplete, const Action<>& onChestShow) {
    for (const Ref<IPiratesChestView>& chest : _chestViews) {
        // The chests are opened while they hang high above their slots, so they are already open
        // when PlayLevel lets them drop.
        chest->SceneObject().SetLocalPosition({0, WaitingHeight, 0});
        chest->OpenChest(true, true);
    }
    StartRoutine(PlayLevel(onComplete, onChestShow));
}

Routine PiratesGameAnimations::SimulateOpenChestsAnimations(bool hasWithdrawn, Action<> onAllChestsOpened) {
    // The picked chest has to finish its own opening first. After a withdrawal there may be none,
    // so the count is not waited for.
    co_await Until([&] { return (_visualOpenedChests > 0 || hasWithdrawn) && !_model->GamePaused(); });
    for (const Ref<IPiratesChestView>& chest : _chestViews) {
        chest->OpenChest(false, true);
    }
    co_await Seconds(CHEST_OPEN_TIME);
    // The fixed time is only the least wait. With four chests, the routine goes on once
    // OnChestFinishOpen has been called four times, the player's pick included.
    co_await Until([this] { return _visualOpenedChests >= _chestViews.Count(); });
    co_await Seconds(SHOW_DISCARDED_PRIZES_TIME);
    onAllChestsOpened();
    co_await Unpaused();
    for (const Ref<IPiratesChestView>& chest : _chestViews) {
        chest->CloseChest(); // The sand would hide an open one, but not its label.
    }
    co_await MoveEach([this](Node& chest, int) {
        return Tweens::LocalMoveY(chest, -_levelsVerticalSpacing, SinkSeconds).SetEase(Ease::InBack);
    });
}

Routine PiratesGameAnimations::EndLevelAnimation(List<Chests> levels) {
    co_await Unpaused();
    _move = NewSequence();
    for (int index = 0; index < levels.Count(); ++index) {
        // The last level in the list is one level ago and the first is the furthest back: of
        // three, they get 3, 2 and 1.
        AddToSweep(levels[index], static_cast<float>(levels.Count() - index));
    }
    _audioSystem->Play(GalvoraSounds::MINIGAME_PIRATES_WHOOSH_SLOW, AudioSystem::eCategory::Minigame);
    co_await Tween(_move);
}

Routine PiratesGameAnimations::PlayLevel(Action<> onComplete, Action<> onChestShow) {
    co_await Until([this] { return !IsCovered() && _model->HasKeys() && !_model->GamePaused(); });
    co_await Seconds(SHOW_NEW_CHESTS_DELAY);
    co_await MoveEach([this](Node& chest, int) {
        // Brings the chest from its waiting height down to the start of the drop, so that the fall
        // has the same length for each.
        chest.SetLocalPosition({0, _levelsVerticalSpacing, 0});
        return Tweens::LocalMove(chest, {}, DropSeconds).SetEase(Ease::OutBack, DropOvershoot);
    });
    onChestShow();
    // The prizes are shown at least once in full, and again for the whole time as long as the
    // shuffle is blocked.
    do {
        co_await BeSeenFor(SHOW_PRIZES_TIME);
    } while (_blockSuffle);
    for (const Ref<IPiratesChestView>& chest : _chestViews) {
        chest->CloseChest();
    }
    co_await BeSeenFor(CHEST_CLOSE_TIME);
    co_await Shuffle(_model->CurrentLevelGameStaticModel());
    onComplete();
}

bool PiratesGameAnimations::IsCovered() const {
    // Without a visible minigame menu, nothing counts as covering the chests.
    const Ref<MinigameMenu> frame = _uiSystem->FindVisibleMenu<MinigameMenu>();
    return frame && (frame->IsLoading || !frame->HasFocus());
}

bool PiratesGameAnimations::AreChestsInView() const {
    const Ref<TutorialsController> tutorials = _tutorialSystem->Controller();
    return !IsCovered() && !(tutorials && tutorials->GetNode().GetComponentInChildren<TutorialDialog>());
}

Routine PiratesGameAnimations::BeSeenFor(float seconds) {
    // Each frame in which the chests are out of view sets the time back to zero, so 1.4 of 1.5
    // seconds seen before a break count for nothing.
    for (float seen = 0; seen < seconds; seen = AreChestsInView() ? seen + Time::DeltaTime() : 0) {
        co_await NextFrame();
    }
}

Routine PiratesGameAnimations::GoOnInView(Sequence move) {
    while (move.IsActive()) {
        if (!AreChestsInView()) {
            move.Pause();
            // The move stays paused until the chests have been in view without a break for this
            // long, then goes on from where it stood.
            co_await BeSeenFor(FindAgainSeconds);
            move.Play();
        }
        co_await NextFrame();
    }
}

Wait PiratesGameAnimations::Unpaused() const {
    return Until([this] { return !_model->GamePaused(); });
}

Routine PiratesGameAnimations::Shuffle(Ref<IPiratesLevelGameStaticModel> level) {
    const SlotsInfo layout = _chestsContainer->ChestSlots(_chestViews.Count());
    // The numbers of the cycles that pass through the center. Such a cycle makes two slides and so
    // takes twice the cycle's duration.
    const List<int> centerMoves =
        RandomUtils::GetRandomElements(Indices(level->ShuffleCycles()), level->ShuffleCenterAnimations());
    List<int> targets;
    for (int move = 0; move < level->ShuffleCycles(); ++move) {
        targets = DrawOtherTargets(level->ShuffleAnimations(), move, _chestViews.Count(), targets);
        if (centerMoves.Contains(move)) {
            // The slots drawn are ignored here, but the list still yields one place for each
            // chest, as Slide looks places up by the chest's index.
            co_await GoOnInView(
                Slide(targets.Select([&](int) { return layout.Center; }), level->ShuffleCycleDuration()));
        }
        co_await GoOnInView(
            Slide(targets.Select([&](int slot) { return layout.Slots[slot]; }), level->ShuffleCycleDuration()));
    }
}

Sequence PiratesGameAnimations::Slide(const List<Ref<Node>>& places, float seconds) {
    const auto whoosh = [this] {
        _audioSystem->Play(GalvoraSounds::MINIGAME_PIRATES_WHOOSH_FAST, AudioSystem::eCategory::Minigame);
    };
    const auto moveOf = [&](Node& chest, int index) {
        const Vec3 from = chest.Position();
        const Vec3 way = places[index]->Position() - from;
        // At right angles to the way on the ground. A way of (10, 0, 0) gives (0, 0, -2.8) and the
        // way back gives (0, 0, 2.8), so two chests that change places pass on opposite sides.
        const Vec3 swerve = Vec3(way.z, 0, -way.x) * Swerve;
        // Runs on later frames, so it keeps its own copies of the vectors. The sine is zero at
        // both ends and one halfway, so the swerve does not shift the start or the goal.
        const auto place = [&chest, from, way, swerve](float share) {
            chest.SetPosition(from + way * share + swerve * std::sin(share * Pi));
        };
        return Tweens::Between(chest, 0.0f, 1, seconds, place).SetEase(_shuffleEase);
    };
    return MoveEach(moveOf).OnStart({this, whoosh});
}

Sequence PiratesGameAnimations::MoveEach(const std::function<Tween(Node& chest, int index)>& moveOf) {
    _move = NewSequence();
    for (int index = 0; index < _chestViews.Count(); ++index) {
        // Inserted at zero, so that all chests move at the same time instead of one after another.
        _move.Insert(0, moveOf(_chestViews[index]->SceneObject(), index));
    }
    return _move;
}

void PiratesGameAnimations::AddToSweep(const Chests& chests, float levelsAgo) {
    // This also sets the local positions to zero, so it has to come before the chests are raised
    // to their start.
    _chestsContainer->SetChestParents(chests);
    for (const Ref<IPiratesChestView>& chest : chests) {
        chest->SceneObject().SetLocalPosition(
            {0, _sweepLevelsVerticalSpacing * levelsAgo + _sweepStartVerticalOffset, 0});
        // With the default values, the latest level starts at height 23 without delay, and the one
        // three levels ago at 29 after 0.4 seconds. Both fall to -23 in half a second.
        _move.Insert(_overlapBetweenLevelsSweep * (levelsAgo - 1),
                     Tweens::LocalMoveY(chest->SceneObject(), -_sweepLevelsVerticalSpacing - _sweepStartVerticalOffset,
                                        _sweepAnimationDuration));
    }
}

} // namespace game
