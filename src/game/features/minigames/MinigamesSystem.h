/*
 * Declares the owner of the created minigames and of their saved records. Creating adds a
 * controller, loading makes it the playing one, unloading keeps it for another visit, and
 * finishing removes it with its record. The routines take the id by value because the caller's
 * string may be gone when they resume.
 */
#pragma once

#include "game/features/minigames/IMinigamesSystem.h"

namespace game {

class IMinigameController;
class IMinigameStaticModel;
class IMinigamesControllerFactory;
class IMinigamesEventsEmitter;
class IMinigamesStaticModelsRepository;
class MinigamePersistentData;

class MinigamesSystem : public IMinigamesSystem {
public:
    static void Describe(Type<MinigamesSystem>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override;

    bool HasMinigameActive() const override;
    const Map<std::string, Ref<IMinigameController>>& CurrentMinigames() const override;
    Ref<IMinigameController> PlayingMinigame() const override;
    Ref<IMinigameStaticModel> GetMinigameStaticModel(const std::string& id) const override;

    // Null for an unknown template or one the factory does not build; an id already in use gives
    // the existing minigame.
    Ref<IMinigameController> CreateMinigame(const std::string& minigameId, const std::string& suffixId) override;
    Ref<IMinigameController>
    CreateMinigameWithPersistentData(const std::string& minigameId, const std::string& suffixId,
                                     const Ref<MinigamePersistentData>& persistentData) override;
    void FinishMinigame(const std::string& minigameId) override;

    Routine LoadMinigame(std::string minigameId) override;
    Routine ReloadMinigameLevel(std::string minigameId) override;
    void PreUnloadMinigame() override;
    Routine UnloadMinigame() override;

    Ref<MinigamesSystemPersistentData> GeneratePersistentData() const override;
    void LoadPersistentData(const MinigamesSystemPersistentData& persistentData) override;
    Ref<MinigamePersistentData> GetPersistentDataForMinigame(const std::string& minigameId) const override;
    void UpdatePersistentData() override;

private:
    Routine UnloadPlaying();

    Inject<IMinigamesControllerFactory> _factory;
    Inject<IMinigamesEventsEmitter> _emitter;
    Inject<IMinigamesStaticModelsRepository> _repository;
    Map<std::string, Ref<IMinigameController>> _minigames;
    // Keyed like _minigames by unique id; a minigame without an entry is asked for its data when a
    // save is made.
    Map<std::string, Ref<MinigamePersistentData>> _records;
    Ref<IMinigameController> _playingMinigame;
    // Set by FinishMinigame and UnloadMinigame; a new load waits until it has ended.
    RoutineHandle _unloading;
    // Set when records are read or refreshed, and used up by the next load.
    bool _hasRecordToLoad = false;
    bool _hasLoaded = false; ///< Whether the one that is being played has a level.
};

} // namespace game
