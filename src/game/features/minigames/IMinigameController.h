#pragma once

#include "game/features/minigames/GenericDifficultySubController.h"
#include "game/features/minigames/MinigameModel.h"

namespace game {

/// What the save keeps of a minigame. Each kind has a subclass.
class MinigamePersistentData : public virtual Object {
public:
    static void Describe(Type<MinigamePersistentData>& type);

    /// What the player would take home by stopping now. When the event ends, he does.
    virtual int PointsInPlay() const { return 0; }

    std::string id;
    std::string staticId;
    int difficultyIndex = 0;
};

/// The scene of a minigame that is being played.
class IMinigameView : public virtual Object {
public:
    virtual Node& OriginPointsPivot() const = 0;
};

/// One minigame of an event, whether it is being played or not.
class IMinigameController : public virtual Object {
public:
    virtual Ref<IMinigameModel> Model() const = 0;
    /// Empty until it has been loaded.
    virtual Ref<IMinigameView> View() const = 0;
    virtual std::string Id() const = 0;
    virtual std::string TemplateId() const = 0;
    virtual IMinigameDifficultySubController& DifficultySubController() const = 0;

    virtual void Initialize() = 0;
    /// Releases the level that it holds.
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// Pays for a level that has ended, and moves on.
    virtual void LevelCompletedProcess(bool victory) = 0;
    virtual void TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail) = 0;
    virtual void PauseMinigame() = 0;
    virtual void ResumeMinigame() = 0;

    /// The last step before the minigame's menu hides.
    virtual void PreUnloadGame() = 0;
    virtual Routine LoadGame(int difficulty) = 0;
    virtual Routine UnloadGame() = 0;
    virtual Routine LoadLevel(int difficultyIndex) = 0;

    /// Ignores an empty record.
    virtual void LoadPersistentData(const Ref<MinigamePersistentData>& data) = 0;
    virtual Ref<MinigamePersistentData> GeneratePersistentData() const = 0;

    /// In gems.
    virtual int GetPowerupCost() const = 0;
    virtual void SendTicketUsedAnalytics(float pointsGenerated) = 0;
    /// The player has turned an arcade ticket into this minigame's own.
    virtual void OnResourceConverted() = 0;
};

} // namespace game
