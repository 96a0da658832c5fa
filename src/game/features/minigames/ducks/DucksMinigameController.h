#pragma once

#include "game/features/minigames/BaseMinigameController.h"
#include "game/features/minigames/MinigameModel.h"

namespace game {

class DuckGameController;
class DuckGameModel;
class DucksPersistentData;
class IDucksStaticModel;
class IMinigameView;
class IMinigamesEventsListener;
class IMinigamesPointsService;
class IMinigamesSystem;
class MinigamePersistentData;
class SceneObjectPool;

/// The ducks minigame of one event.
class DuckMinigameModel : public MinigameModel {
public:
    DuckMinigameModel(const std::string& id, Ref<IMinigameStaticModel> staticModel, Ref<IDucksStaticModel> scoring);

    Ref<DuckGameModel> GameModel() const;

private:
    Ref<DuckGameModel> _gameModel;
};

/// Runs the booth as a minigame: it loads level after level, each with more ducks, and pays their points.
class DucksMinigameController : public BaseMinigameController {
public:
    static void Describe(Type<DucksMinigameController>& type);

    explicit DucksMinigameController(const Ref<DuckMinigameModel>& model);

    /// Empty until the first load.
    Ref<DuckGameController> DucksGame() const;
    Ref<IMinigameView> View() const override;
    bool HasAnyDiscoveredSlot() const;
    bool HasBullets() const;

    Routine LoadGame(int difficulty) override;
    Routine LoadLevel(int difficultyIndex) override;
    Routine UnloadGame() override;
    /// An inactive view is the pool's again.
    void Dispose() override;

    void PauseMinigame() override;
    void ResumeMinigame() override;
    void OnResourceConverted() override;

    void HandleSlotSuccess(int slotIndex);
    void LevelCompletedProcess(bool victory) override;

    void LoadPersistentData(const Ref<MinigamePersistentData>& data) override;
    /// A level that has been paid is saved without its line, which would win again.
    Ref<MinigamePersistentData> GeneratePersistentData() const override;

private:
    Routine LoadNextLevel();

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesPointsService> _pointsService;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<Container> _container;
    Inject<SceneObjectPool> _gameplayPool;

    Ref<DuckGameModel> _gameModel;
    Ref<DuckGameController> _ducksGame;
    Ref<DucksPersistentData> _dataToLoad;
    RoutineHandle _nextLevel;
    bool _isLoaded = false;
    bool _isLevelPaid = false;
};

} // namespace game
