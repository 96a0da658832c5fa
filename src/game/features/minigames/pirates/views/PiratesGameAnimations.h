#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/features/minigames/pirates/PiratesStaticModel.h"

namespace game {

class AudioSystem;
class GalvoraUISystem;
class IPiratesChestController;
class IPiratesChestView;
class IPiratesGameModel;
class PiratesGameChestsContainer;
class TutorialSystem;

/// Moves the chests through the phases of a level.
class PiratesGameAnimations : public Component {
public:
    using Chests = List<Ref<IPiratesChestView>>;

    static void Describe(Type<PiratesGameAnimations>& type);

    // In seconds.
    static constexpr float SHOW_PRIZES_TIME = 1.5f;
    static constexpr float SHOW_DISCARDED_PRIZES_TIME = 0.75f;
    static constexpr float CHEST_OPEN_TIME = 1.25f;
    static constexpr float CHEST_CLOSE_TIME = 1.5f;
    static constexpr float SHOW_NEW_CHESTS_DELAY = 0.2f;

    void Initialize();
    void Dispose();
    void SetData(const Ref<IPiratesGameModel>& model, const List<Ref<IPiratesChestController>>& chests);
    void SetBlockShuffle(bool block) { _blockSuffle = block; }
    void OnChestFinishOpen();

    /// The chests drop in open, close and are shuffled.
    void AnimateLevelChests(const Action<>& onComplete, const Action<>& onChestShow);
    /// After the pick or the withdrawal, the other chests open and then all sink away.
    Routine SimulateOpenChestsAnimations(bool hasWithdrawn, Action<> onAllChestsOpened);
    /// The chests of a run's earlier levels rush past, the latest first.
    Routine EndLevelAnimation(List<Chests> levels);

private:
    Routine PlayLevel(Action<> onComplete, Action<> onChestShow);
    /// By the curtain, or by a menu over the minigame's.
    bool IsCovered() const;
    /// A tutorial's host covers the chests too, even while she is still coming in.
    bool AreChestsInView() const;
    /// Until the player has had the chests in view for so long without a break.
    Routine BeSeenFor(float seconds);
    /// Lets the move stand still while the player cannot follow it.
    Routine GoOnInView(Sequence move);
    Wait Unpaused() const;

    Routine Shuffle(Ref<IPiratesLevelGameStaticModel> level);
    /// Chests that cross swerve in front of and behind each other, so that the eye can follow them.
    Sequence Slide(const List<Ref<Node>>& places, float seconds);
    Sequence MoveEach(const std::function<Tween(Node& chest, int index)>& moveOf);
    void AddToSweep(const Chests& chests, float levelsAgo);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<AudioSystem> _audioSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<PiratesGameChestsContainer> _chestsContainer;
    float _levelsVerticalSpacing = 20;
    float _sweepAnimationDuration = 0.5f;
    float _overlapBetweenLevelsSweep = 0.2f;
    float _sweepStartVerticalOffset = 20;
    float _sweepLevelsVerticalSpacing = 3;
    Ease _shuffleEase = Ease::InOutSine;

    Ref<IPiratesGameModel> _model;
    Chests _chestViews;
    Sequence _move;
    int _visualOpenedChests = 0;
    bool _blockSuffle = false;
};

} // namespace game
