#include "game/base/server/CallFactory.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/ranking/FakeRankingController.h"
#include "game/features/rotating_events/ranking/FakeRankingPorts.h"
#include "game/features/rotating_events/ranking/FakeRankingRewardsUseCases.h"

namespace game {

/// Keeps the rankings by their ids.
class FakeRankingSystem : public IFakeRankingSystem {
public:
    static void Describe(Type<FakeRankingSystem>& type);

    void Initialize() override { _rankings.Clear(); }
    void Dispose() override { _rankings.Clear(); }

    Ref<IFakeRankingController> CreateRankingController(const std::string& id, int finishTimestamp) override;
    Ref<IFakeRankingController> FindRanking(const std::string& id) const override { return _rankings.GetOr(id); }
    List<Ref<IFakeRankingController>> Find(const Callback<bool(IFakeRankingController&)>& predicate) const override;
    void DeleteRanking(const std::string& id) override;

    Ref<FakeRankingSystemPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<FakeRankingSystemPersistentModel>& record) override;

private:
    Inject<Container> _container;
    Inject<IFakeRankingRepository> _repository;
    Inject<IFakeRankingEventsEmitter> _eventsEmitter;
    Map<std::string, Ref<IFakeRankingController>> _rankings;
};

DESCRIBE(FakeRankingSystem) {
    INJECT(_container, _repository, _eventsEmitter);
}

Ref<IFakeRankingController> FakeRankingSystem::CreateRankingController(const std::string& id, int finishTimestamp) {
    if (!_rankings.Contains(id) && _repository->GetRankingStaticModel(FakeRankingConstants::DEFAULT_SETTINGS)) {
        const Ref<FakeRankingController> ranking = _container->Create<FakeRankingController>();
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
        if (const Ref<IFakeRankingController> ranking = CreateRankingController(saved->id, saved->finishTimestamp)) {
            ranking->LoadPersistentData(*saved);
        }
    }
}

void FakeRankingModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IFakeRankingSystem>().To<FakeRankingSystem>();
    container.Install<FakeRankingServicesInstaller>();
    container.Bind<FakeRankingRewardsUseCases>();
    BindCalls<CallClaimRankingClientRewards>(container);
}

} // namespace game
