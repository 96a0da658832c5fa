/*
 * Runs a ranking in which the local player competes with made-up rivals. Initialize creates the
 * model, its rivals and the player's entry, and has to come before the controller's other methods,
 * which use that model untested. Points won by the player are passed to the rivals as well, and
 * the ordered lists are worked out afresh on request, so no stored order can go stale.
 */
#include "game/features/rotating_events/ranking/FakeRankingController.h"

#include "game/features/rotating_events/ranking/FakeRankingEventsEmitter.h"
#include "game/features/rotating_events/ranking/FakeRankingNickService.h"
#include "game/features/rotating_events/ranking/FakeRankingRepository.h"
#include "game/features/rotating_events/ranking/FakeRankingStaticModel.h"

namespace game {

DESCRIBE(FakeRankingModel) {
    INJECT(_repository);
}

List<Ref<IFakeRankingUserModel>> FakeRankingModel::FakeUsers() const {
    return fakeUsers.Select([](const auto& rival) -> Ref<IFakeRankingUserModel> { return rival; });
}

Ref<IFakeRankingStaticModel> FakeRankingModel::StaticModel() const {
    return _repository->GetRankingStaticModel(FakeRankingConstants::DEFAULT_SETTINGS);
}

List<Ref<IRankingUserModel>> FakeRankingModel::GetFinalRankingUsersOrdered() const {
    return OrderBy(&IRankingUserModel::FinalScore);
}

List<Ref<IRankingUserModel>> FakeRankingModel::GetRankingUsersOrdered() const {
    return OrderBy(&IRankingUserModel::Score);
}

/// A score takes some working out, so each is asked for once.
List<Ref<IRankingUserModel>> FakeRankingModel::OrderBy(double (IRankingUserModel::*score)() const) const {
    struct Row {
        Ref<IRankingUserModel> user;
        std::pair<double, std::string> order;
    };
    const auto toRow = [&](const Ref<IRankingUserModel>& user) {
        // The score is negated so that an ascending sort puts the highest first, and the nick
        // settles ties: Bo with 50, Al with 80 and Ann with 50 come out as Al, Ann, Bo.
        return Row{user, {-((*user).*score)(), user->Nick()}};
    };

    List<Row> rows = fakeUsers.Select(toRow);
    rows.Add(toRow(localUser));
    rows.Sort([](const Row& a, const Row& b) { return a.order < b.order; });
    return rows.Select([](const Row& row) { return row.user; });
}

DESCRIBE(FakeRankingController) {
    INJECT(_container, _nickService, _eventsEmitter);
}

void FakeRankingController::Initialize(const std::string& id, int finishTimestamp) {
    _model = _container->Create<FakeRankingModel>(id, finishTimestamp);
    // One place is left for the player: a ranking of 50 gets 49 rivals.
    for (const std::string& nick : _nickService->GetFakeNicks(_model->StaticModel()->RankingSize() - 1)) {
        _model->fakeUsers.Add(_container->Create<FakeRankingUserModel>(nick));
    }
    RefreshDifficulty(0);
    _model->localUser = _container->Create<FakeRankingLocalUserModel>();
}

void FakeRankingController::AddPoints(double points) {
    _model->localUser->SetScore(_model->localUser->Score() + points);
    for (const Ref<FakeRankingUserModel>& rival : _model->fakeUsers) {
        rival->AddPoints(points);
    }
    // Told last, when the player and the rivals all have their points.
    _eventsEmitter->OnRankingUpdated(_model->Id());
}

/// Each rival is given its final kind at once: whoever keeps a kind must not draw a new strength on the way to it.
void FakeRankingController::RefreshDifficulty(int difficultyFactor) {
    const Ref<IFakeRankingStaticModel> settings = _model->StaticModel();
    List<std::string> kinds = _model->fakeUsers.Select([](const auto& rival) { return rival->DifficultyId(); });
    int first = 0;
    for (const std::string& kind : settings->GetBotsByDifficulty(difficultyFactor)) {
        // Each kind is written from first to the end, and the next one overwrites the tail. With
        // five rivals, a kind A of amount 2 and then a kind B, A fills all five and B takes over
        // from index 2, giving A, A, B, B, B. The last kind thus reaches the end whatever its
        // amount, and with no kinds listed the rivals keep theirs.
        for (int rival = first; kinds.HasIndex(rival); ++rival) {
            kinds[rival] = kind;
        }
        first = settings->GetBotsAmountByDifficulty(kind, difficultyFactor);
    }
    for (int rival = 0; rival < kinds.Count(); ++rival) {
        _model->fakeUsers[rival]->SetDifficulty(kinds[rival]);
    }
}

Ref<FakeRankingPersistentModel> FakeRankingController::GeneratePersistentData() const {
    const Ref<FakeRankingPersistentModel> record = New<FakeRankingPersistentModel>();
    record->id = _model->Id();
    record->bots = _model->fakeUsers.Select([](const auto& rival) { return rival->GeneratePersistentData(); });
    record->userScore = _model->localUser->Score();
    record->finishTimestamp = _model->FinishTimestamp();
    return record;
}

void FakeRankingController::LoadPersistentData(const FakeRankingPersistentModel& record) {
    _model->localUser->SetScore(record.userScore);
    // Rivals are matched by position, and those without a saved counterpart stay as Initialize
    // made them.
    for (int rival = 0; record.bots.HasIndex(rival) && _model->fakeUsers.HasIndex(rival); ++rival) {
        _model->fakeUsers[rival]->LoadPersistentData(*record.bots[rival]);
    }
}

} // namespace game
