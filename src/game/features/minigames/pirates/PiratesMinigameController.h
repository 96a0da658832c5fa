#pragma once

#include "game/features/minigames/BaseMinigameController.h"
#include "game/features/minigames/MinigameModel.h"

namespace game {

class IMinigameView;
class IMinigamesEventsListener;
class IMinigamesPointsService;
class IMinigamesSystem;
class IPiratesStaticModel;
class IResourcesCacheService;
class MinigamePersistentData;
class PiratesGameController;
class PiratesGameModel;
class PiratesPersistentData;
class SceneObjectPool;

/// The pirates minigame of one event.
class PiratesMinigameModel : public MinigameModel {
public:
    static void Describe(Type<PiratesMinigameModel>& type);

    PiratesMinigameModel(const std::string& id, Ref<IMinigameStaticModel> staticModel, Ref<IPiratesStaticModel> levels);

    void OnInject() override;
    Ref<PiratesGameModel> GameModel() const;

private:
    Inject<Container> _container;
    Ref<PiratesGameModel> _gameModel;
};

/// Plays runs of levels. A skull ends a run with its safe points; a withdrawal or the last level, with all of them.
class PiratesMinigameController : public BaseMinigameController {
public:
    static void Describe(Type<PiratesMinigameController>& type);

    explicit PiratesMinigameController(const Ref<PiratesMinigameModel>& model);

    /// Empty until the first load.
    Ref<PiratesGameController> PiratesGame() const;
    Ref<IMinigameView> View() const override;
    int Level() const;
    bool HasKeys() const;
    void SetBlockShuffle(bool value);

    Routine LoadGame(int difficulty) override;
    Routine LoadLevel(int difficultyIndex) override;
    void PreUnloadGame() override;
    Routine UnloadGame() override;
    /// An inactive view is the pool's again.
    void Dispose() override;
    void PauseMinigame() override;
    void ResumeMinigame() override;

    /// After a pick, or a withdrawal, which is a victory.
    void LevelCompletedProcess(bool victory) override;
    /// Plays the end of the level, and loads the next or the first.
    void CompleteFinishAnimation(bool hasWonGame);
    /// The points of a won run have been paid already: this lets them fly.
    void ClaimWinFinishRewards();

    void LoadPersistentData(const Ref<MinigamePersistentData>& data) override;
    Ref<MinigamePersistentData> GeneratePersistentData() const override;

private:
    void FinishGameProcess(int points, bool shouldShowEffects);
    Routine EndLevel(bool hasWonGame);

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesPointsService> _pointsService;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<Container> _container;
    Inject<SceneObjectPool> _gameplayPool;

    Ref<PiratesGameModel> _gameModel;
    Ref<PiratesGameController> _piratesGame;
    Ref<PiratesPersistentData> _dataToLoad;
    RoutineHandle _levelEnd;
    bool _isLoaded = false;
};

} // namespace game
