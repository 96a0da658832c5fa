#pragma once

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/MinigamesConstants.h"

namespace game {

class IMinigameStaticModel;

/// The records of all minigames, by their ids.
class MinigamesSystemPersistentData : public virtual Object {
public:
    static void Describe(Type<MinigamesSystemPersistentData>& type);

    Map<std::string, Ref<MinigamePersistentData>> minigamesPersistentData;
};

/// The minigames of the running events, of which one at a time is loaded for play. Each event saves its own.
class IMinigamesSystem : public virtual Object {
public:
    /// Forgets the minigames that it had.
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    /// Whether any exists, played or not.
    virtual bool HasMinigameActive() const = 0;
    virtual const Map<std::string, Ref<IMinigameController>>& CurrentMinigames() const = 0;
    virtual Ref<IMinigameController> PlayingMinigame() const = 0;
    /// What an attempt costs stands in the record of its minigame. Empty for one that does not exist.
    Ref<IMinigameStaticModel> PriceOf(const std::string& minigameId) const;
    virtual Ref<IMinigameStaticModel> GetMinigameStaticModel(const std::string& id) const = 0;

    /// Its id is the template's, "_" and the suffix. An unknown template gives nothing.
    virtual Ref<IMinigameController> CreateMinigame(const std::string& minigameId, const std::string& suffixId) = 0;
    virtual Ref<IMinigameController>
    CreateMinigameWithPersistentData(const std::string& minigameId, const std::string& suffixId,
                                     const Ref<MinigamePersistentData>& persistentData) = 0;
    /// Ends one for good, also while it is being played.
    virtual void FinishMinigame(const std::string& minigameId) = 0;

    // These do nothing for an id that is unknown.
    virtual Routine LoadMinigame(std::string minigameId) = 0;
    virtual Routine ReloadMinigameLevel(std::string minigameId) = 0;
    virtual void PreUnloadMinigame() = 0;
    /// A load that is asked for meanwhile waits for its end.
    virtual Routine UnloadMinigame() = 0;

    /// The fresh state of the one that is being played, and the kept records of the others.
    virtual Ref<MinigamesSystemPersistentData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const MinigamesSystemPersistentData& persistentData) = 0;
    virtual Ref<MinigamePersistentData> GetPersistentDataForMinigame(const std::string& minigameId) const = 0;
    /// Brings the kept records up to date, for the events to save.
    virtual void UpdatePersistentData() = 0;
};

/// Binds the arcade's minigames.
struct MinigamesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
