/*
 * Creates, finds, deletes, saves and restores the rankings, and tells the emitter when one comes
 * or goes. Restoring runs through the same creation path as a new ranking, so it obeys the same
 * conditions and also raises the created event.
 */
#include "game/features/rotating_events/ranking/FakeRankingSystem.h"

#include "game/base/server/CallFactory.h"
#include "game/features/rotating_events/ranking/FakeRankingController.h"
#include "game/features/rotating_events/ranking/FakeRankingEventsEmitter.h"
#include "game/features/rotating_events/ranking/FakeRankingRepository.h"
#include "game/features/rotating_events/ranking/FakeRankingStaticModel.h"

namespace game {

DESCRIBE(FakeRankingSystem) {
    INJECT(_container, _repository, _eventsEmitter);
}

Ref<IFakeRankingController> FakeRankingSystem::CreateRankingController(const std::string& id, int finishTimestamp) {
    // An id that is already there keeps its ranking and old finish time. The "default" settings
    // must exist whatever the id is; without them nothing is created and the lookup below finds
    // nothing.
    if (!_rankings.Contains(id) && _repository->GetRankingStaticModel(FakeRankingConstants::DEFAULT_SETTINGS)) {
        const Ref<FakeRankingController> ranking = _container->Create<FakeRankingController>();
        // The ranking is initialized and stored before the event goes out, so a listener can
        // already find it.
        ranking->Initialize(id, finishTimestamp);
        _rankings.Add(id, ranking);
        _eventsEmitter->OnRankingCreated(id);
    }
    return FindRanking(id);
}

List<Ref<IFakeRankingController>>
FakeRankingSystem::Find(const Callback<bool(IFakeRankingController&)>& predicate) const {
    return _rankings.Values().Where([&](const auto& ranking) { return predicate(*ranking); });
}

void FakeRankingSystem::DeleteRanking(const std::string& id) {
    // Deleting an unknown id is silent.
    if (_rankings.Remove(id)) {
        _eventsEmitter->OnRankingDeleted(id);
    }
}

Ref<FakeRankingSystemPersistentModel> FakeRankingSystem::GeneratePersistentData() const {
    const Ref<FakeRankingSystemPersistentModel> record = New<FakeRankingSystemPersistentModel>();
    record->rankings = _rankings.Values().Select([](const auto& ranking) { return ranking->GeneratePersistentData(); });
    return record;
}

void FakeRankingSystem::LoadPersistentData(const Ref<FakeRankingSystemPersistentModel>& record) {
    if (!record) {
        return;
    }
    for (const Ref<FakeRankingPersistentModel>& saved : record->rankings) {
        // The created event fires before the saved data is loaded. Entries that can't be created
        // are skipped.
        if (const Ref<IFakeRankingController> ranking = CreateRankingController(saved->id, saved->finishTimestamp)) {
            ranking->LoadPersistentData(*saved);
        }
    }
}

} // namespace game
