#pragma once

#include "game/features/minigames/pirates/PiratesChestController.h"
#include "game/features/minigames/pirates/PiratesGameModel.h"
#include "game/features/minigames/pirates/PiratesPersistentData.h"

namespace game {

class IPiratesActionsPaymentService;
class IPiratesChestView;
class IPiratesGameEventsEmitter;
class PiratesChestView;
class PiratesGameView;
class SceneObjectPool;

/// Plays one level at a time: the chests show what they hold, are shuffled, and the player picks one or withdraws.
class PiratesGameController : public IPiratesChestEventsEmitter {
public:
    static void Describe(Type<PiratesGameController>& type);

    PiratesGameController(Ref<PiratesGameView> view, Ref<PiratesGameModel> model);

    /// Keeps a record for the next level that is loaded.
    void LoadPersistentData(const Ref<PiratesPersistentData>& record) { _dataToLoad = record; }
    void Initialize(int level);
    void Dispose();

    PiratesGameModel& Model() const;
    PiratesGameView& View() const;
    const List<Ref<IPiratesChestController>>& Chests() const;
    bool CanOpenChest() const;
    bool HasWithdrawn() const { return _hasWithdrawn; }
    bool HasKeys() const;
    void PauseGame();
    void ResumeGame();
    /// Holds the level's chests open, for a tutorial.
    void SetBlockShuffle(bool value);

    // The player's moves.
    void OnTryOpenChest(int index) override;
    /// Ends the run with all of its points, in place of a pick.
    void Withdraw();
    /// Lets the points that a goal check has secured fly to their counter.
    void AcceptSafePoints();

    // The end of a level.
    void OnChestFinishOpen(const IPiratesChestModel& chest, Node& pointsSource) override;
    void MarkAsFinished();
    void ResetPoints();
    Routine WinGame();
    /// The other chests open, and all leave.
    Routine DoSimulateOpenChestsAnimation(bool hasWonGame);
    /// After a run, the chests of its earlier levels sweep past.
    Routine DoEndLevelAnimation();

    Ref<PiratesPersistentData> GeneratePersistentData() const;
    void PrintLogs() const;

private:
    struct CreateChestParams {
        bool hasSkull = false;
        int points = 0;
        bool isOpened = false;
        std::string visualName;
    };

    /// Answers the saved chests, if the player has yet to pick among them.
    List<ChestContentPersistentData> Restore(const PiratesPersistentData& record);
    void CreateChests(const List<ChestContentPersistentData>& saved);
    void CreateChest(const CreateChestParams& params);
    Ref<PiratesChestView> CreateChestView(const std::string& visualName);
    void ClearChests();
    void SetupVisuals();
    void EnableUserInteraction();
    void SetPaused(bool isPaused);

    void OnKeyAdded(bool isAdded);
    void OpenChest(int chestIndex);
    void AddPoints(int points);
    void ConsumeKey();

    void CreateSweepAnimationChests();
    void ClearSweepAnimationChests();

    Inject<IPiratesGameEventsEmitter> _emitter;
    Inject<IPiratesActionsPaymentService> _paymentService;
    Inject<SceneObjectPool> _gameplayPool;

    Ref<PiratesGameView> _view;
    Ref<PiratesGameModel> _model;
    List<Ref<IPiratesChestController>> _chests;
    List<List<Ref<IPiratesChestView>>> _sweepChests;
    Ref<PiratesPersistentData> _dataToLoad;
    int _indexChestToOpen = 0; ///< Once a key has been added.
    bool _hasWithdrawn = false;
    bool _canOpenChest = false;
};

} // namespace game
