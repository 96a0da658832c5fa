/*
 * Keeps the created minigames under unique ids and moves one of them at a time through loading,
 * play and unloading. Saved records live beside the controllers: reading a save or leaving a game
 * refreshes them, and the next LoadMinigame hands the matching one over. A minigame can be
 * finished while a routine waits, so LoadMinigame checks again after its waits. The emitter is
 * told after the maps and _playingMinigame have changed, so its handlers see the new state.
 */
#include "game/features/minigames/MinigamesSystem.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/MinigamesControllerFactory.h"
#include "game/features/minigames/MinigamesEventsEmitter.h"
#include "game/features/minigames/MinigamesStaticModelsRepository.h"

namespace game {

DESCRIBE(MinigamesSystem) {
    INJECT(_factory, _emitter, _repository);
}

void MinigamesSystem::Initialize() {
    Dispose();
}

void MinigamesSystem::Tick(float deltaTime) {
    for (const Ref<IMinigameController>& minigame : _minigames.Values()) {
        minigame->Tick(deltaTime);
    }
}

void MinigamesSystem::Dispose() {
    // Routines stop first, so that no load or unload resumes on a controller disposed below.
    StopAllRoutines(*this);
    _playingMinigame = nullptr;
    _hasRecordToLoad = false;
    _records.Clear();
    for (const Ref<IMinigameController>& minigame : _minigames.Values()) {
        minigame->Dispose();
    }
    _minigames.Clear();
}

bool MinigamesSystem::HasMinigameActive() const {
    return !_minigames.IsEmpty();
}

const Map<std::string, Ref<IMinigameController>>& MinigamesSystem::CurrentMinigames() const {
    return _minigames;
}

Ref<IMinigameController> MinigamesSystem::PlayingMinigame() const {
    return _playingMinigame;
}

// Takes the unique id of a created minigame, not a template id, and gives null for an unknown one.
Ref<IMinigameStaticModel> IMinigamesSystem::PriceOf(const std::string& minigameId) const {
    const Ref<IMinigameController> minigame = CurrentMinigames().GetOr(minigameId);
    return minigame ? minigame->Model()->StaticModel() : nullptr;
}

Ref<IMinigameStaticModel> MinigamesSystem::GetMinigameStaticModel(const std::string& id) const {
    return _repository->GetStaticModel(id);
}

Ref<IMinigameController> MinigamesSystem::CreateMinigame(const std::string& minigameId, const std::string& suffixId) {
    const Ref<IMinigameStaticModel> staticModel = GetMinigameStaticModel(minigameId);
    if (!staticModel) {
        return nullptr;
    }
    // A static id of puzzle and a suffix of 7 give puzzle_7, the key used in both maps.
    const std::string uniqueId = staticModel->Id() + "_" + suffixId;
    if (_minigames.Contains(uniqueId)) {
        Debug::LogErrorFormat("Tried creating a minigame with an already existing uniqueId {}, returning it", uniqueId);
        return _minigames.At(uniqueId);
    }
    const Ref<IMinigameController> minigame = _factory->Create(staticModel, uniqueId);
    if (!minigame) {
        Debug::LogErrorFormat("Minigame {} not defined", minigameId);
        return nullptr;
    }
    _minigames.Add(uniqueId, minigame);
    _emitter->OnMinigameCreated(*minigame);
    return minigame;
}

Ref<IMinigameController>
MinigamesSystem::CreateMinigameWithPersistentData(const std::string& minigameId, const std::string& suffixId,
                                                  const Ref<MinigamePersistentData>& persistentData) {
    const Ref<IMinigameController> minigame = CreateMinigame(minigameId, suffixId);
    if (minigame && persistentData) {
        minigame->LoadPersistentData(persistentData);
        _records.Set(minigame->Id(), persistentData);
    }
    return minigame;
}

void MinigamesSystem::FinishMinigame(const std::string& minigameId) {
    const Ref<IMinigameController> minigame = _minigames.GetOr(minigameId);
    if (!minigame) {
        Debug::LogErrorFormat("Trying to finish minigame {} not created", minigameId);
        return;
    }
    // Both entries go before the emitter is told, so a save made by a handler no longer holds this
    // minigame.
    _minigames.Remove(minigameId);
    _records.Remove(minigameId);
    if (_playingMinigame == minigame) {
        _playingMinigame = nullptr;
        // The unload is not awaited here; LoadMinigame waits on _unloading before it starts
        // another game.
        _unloading = StartRoutine(*this, minigame->UnloadGame());
        _emitter->OnMinigameUnloaded(*minigame);
    }
    _emitter->OnMinigameFinished(*minigame);
}

Routine MinigamesSystem::LoadMinigame(std::string minigameId) {
    // The lookup follows the wait, because the minigame may be finished in the meantime.
    co_await Until([this] { return !_unloading.IsRunning(); });
    const Ref<IMinigameController> minigame = _minigames.GetOr(minigameId);
    if (!minigame) {
        co_return;
    }
    _playingMinigame = minigame;
    _hasLoaded = false;
    // The record is handed over once: the first load after the records were read or refreshed gets
    // it, and a repeated load without a refresh gets null.
    minigame->LoadPersistentData(std::exchange(_hasRecordToLoad, false) ? _records.GetOr(minigameId) : nullptr);
    _emitter->OnMinigameStartsLoad(*minigame);
    co_await minigame->LoadGame(minigame->DifficultySubController().DifficultyIndex());
    // FinishMinigame may have cleared the playing minigame during the load; one that is gone is
    // not reported as loaded.
    if (_playingMinigame == minigame) {
        _hasLoaded = true;
        _emitter->OnMinigameLoaded(*minigame);
    }
}

Routine MinigamesSystem::ReloadMinigameLevel(std::string minigameId) {
    const Ref<IMinigameController> minigame = _minigames.GetOr(minigameId);
    if (minigame && minigame == _playingMinigame) {
        co_await minigame->LoadLevel(minigame->DifficultySubController().DifficultyIndex());
        _emitter->OnMinigameLevelLoaded(*minigame);
    }
}

void MinigamesSystem::PreUnloadMinigame() {
    if (_playingMinigame) {
        _playingMinigame->PreUnloadGame();
    }
}

Routine MinigamesSystem::UnloadMinigame() {
    if (HasMinigameActive() && !_unloading.IsRunning()) {
        // Taken before the unload, while the controller still has its state; from then on saves
        // use the records.
        UpdatePersistentData();
        _unloading = StartRoutine(*this, UnloadPlaying());
        co_await RoutineHandle(_unloading).Join();
    }
}

Ref<MinigamesSystemPersistentData> MinigamesSystem::GeneratePersistentData() const {
    const auto data = New<MinigamesSystemPersistentData>();
    data->minigamesPersistentData = _records;
    for (const auto& [id, minigame] : _minigames) {
        // With one minigame in play, one with a record and one newly made, the first and third are
        // asked for data and the second keeps its record. During an unload the record taken
        // beforehand stands.
        const bool isInPlay = minigame == _playingMinigame && !_unloading.IsRunning();
        if (isInPlay || !_records.Contains(id)) {
            data->minigamesPersistentData.Set(id, minigame->GeneratePersistentData());
        }
    }
    return data;
}

void MinigamesSystem::LoadPersistentData(const MinigamesSystemPersistentData& persistentData) {
    _hasRecordToLoad = true;
    for (const auto& [id, record] : persistentData.minigamesPersistentData) {
        const std::string prefix = record->staticId + "_";
        // For puzzle_7 with static id puzzle the suffix is 7, from which CreateMinigame builds the
        // same id again; ids without the prefix are skipped.
        if (id.starts_with(prefix)) {
            CreateMinigameWithPersistentData(record->staticId, id.substr(prefix.size()), record);
        }
    }
}

Ref<MinigamePersistentData> MinigamesSystem::GetPersistentDataForMinigame(const std::string& minigameId) const {
    const Ref<IMinigameController> minigame = _minigames.GetOr(minigameId);
    // While the level is still loading or is being unloaded, the stored record is returned
    // instead, or null if there is none.
    const bool isInPlay = minigame && minigame == _playingMinigame && _hasLoaded && !_unloading.IsRunning();
    return isInPlay ? minigame->GeneratePersistentData() : _records.GetOr(minigameId);
}

void MinigamesSystem::UpdatePersistentData() {
    _records = GeneratePersistentData()->minigamesPersistentData;
    _hasRecordToLoad = true;
}

Routine MinigamesSystem::UnloadPlaying() {
    if (const Ref<IMinigameController> minigame = _playingMinigame) {
        // The minigame stays the playing one until its unload ends, so PlayingMinigame still
        // returns it meanwhile.
        co_await minigame->UnloadGame();
        _playingMinigame = nullptr;
        _emitter->OnMinigameUnloaded(*minigame);
    }
}

} // namespace game
