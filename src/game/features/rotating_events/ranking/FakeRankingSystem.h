/*
 * Holds the live rankings in one map that creation fills and the lookups, deletion and saving
 * share. A save must be loaded after `Initialize`, which empties the map.
 */
#pragma once

#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"

namespace game {

class IFakeRankingEventsEmitter;
class IFakeRankingRepository;

/// Keeps the rankings by their ids.
class FakeRankingSystem : public IFakeRankingSystem {
public:
    static void Describe(Type<FakeRankingSystem>& type);

    void Initialize() override { _rankings.Clear(); }
    void Dispose() override { _rankings.Clear(); }

    Ref<IFakeRankingController> CreateRankingController(const std::string& id, int finishTimestamp) override;
    // Callers must expect null for an unknown id.
    Ref<IFakeRankingController> FindRanking(const std::string& id) const override { return _rankings.GetOr(id); }
    List<Ref<IFakeRankingController>> Find(const Callback<bool(IFakeRankingController&)>& predicate) const override;
    void DeleteRanking(const std::string& id) override;

    Ref<FakeRankingSystemPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<FakeRankingSystemPersistentModel>& record) override;

private:
    Inject<Container> _container;
    Inject<IFakeRankingRepository> _repository;
    Inject<IFakeRankingEventsEmitter> _eventsEmitter;
    // The key is the id that the ranking was initialized with. Entries come in only through
    // `CreateRankingController`, also when a save is loaded.
    Map<std::string, Ref<IFakeRankingController>> _rankings;
};

} // namespace game
