/*
 * Computes a rival's score from two sources and takes the higher: points handed to it through
 * `AddPoints`, which count after a delay, and what its kind earns by itself along the curve. One
 * multiplier, drawn when the difficulty is set, scales both.
 */
#include "game/features/rotating_events/ranking/FakeRankingUserModel.h"

#include "game/base/kernel/time/ITimeProvider.h"
#include "game/features/rotating_events/ranking/FakeRankingBotStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingNickService.h"
#include "game/features/rotating_events/ranking/FakeRankingRepository.h"
#include "game/features/rotating_events/ranking/FakeRankingSettingsService.h"

namespace game {

DESCRIBE(FakeRankingUserModel) {
    INJECT(_repository, _settingsService, _timeProvider);
}

DESCRIBE(FakeRankingLocalUserModel) {
    INJECT(_nickService);
}

double FakeRankingUserModel::Score() const {
    return std::max(MirroredScoreAt(_timeProvider->Time()), OwnScore());
}

double FakeRankingUserModel::FinalScore() const {
    // The largest int lets entries that are still to come count too, and a share of 1 reads the
    // curve at the event's end.
    return std::max(MirroredScoreAt(std::numeric_limits<int>::max()),
                    _settingsService->GetAverageScoreForBot(_difficultyId, 1) * _scoreMultiplier);
}

double FakeRankingUserModel::OwnScore() const {
    return _settingsService->GetAverageScoreForBotNow(_difficultyId) * _scoreMultiplier;
}

double FakeRankingUserModel::MirroredScoreAt(int timestamp) const {
    double score = 0;
    for (const ScoreEntry& entry : _accumulatedScores) {
        // Stopping early relies on entries sorted by time, which `AddPoints` ensures. With 10
        // points at 100 and 5 at 130, time 120 gives 10.
        if (entry.Timestamp > timestamp) {
            break;
        }
        score += entry.Points;
    }
    return score;
}

void FakeRankingUserModel::SetDifficulty(const std::string& difficultyId) {
    if (_difficultyId == difficultyId) {
        return;
    }
    // Taken before the id changes, as `OwnScore` depends on it.
    const double scoreBefore = _difficultyId.empty() ? 0 : OwnScore();
    _difficultyId = difficultyId;
    if (const Ref<IFakeRankingBotStaticModel> kind = _repository->GetBotStaticModel(difficultyId)) {
        _scoreMultiplier = Random::Range(kind->Multiplier().Min, kind->Multiplier().Max);
    }
    // Keeps the own score from falling on a change: 300 before and 200 after scale the multiplier
    // by 1.5. The test for 0 prevents a division by zero.
    if (const double score = OwnScore(); score > 0 && score < scoreBefore) {
        _scoreMultiplier *= static_cast<float>(scoreBefore / score);
    }
}

void FakeRankingUserModel::AddPoints(double points) {
    const Ref<IFakeRankingBotStaticModel> kind = _repository->GetBotStaticModel(_difficultyId);
    if (!kind) {
        return;
    }
    const int lastGain = _accumulatedScores.IsEmpty() ? 0 : _accumulatedScores.Last().Timestamp;
    const int delay = Random::Range(kind->DelayToUpdateInSeconds().Min, kind->DelayToUpdateInSeconds().Max);
    // The delay starts at the later of now and the last entry: now 1000, last 1020 and delay 30
    // give 1050. The multiplier is baked in, so later changes leave old entries alone.
    _accumulatedScores.Add({points * _scoreMultiplier, std::max(_timeProvider->Time(), lastGain) + delay});
}

Ref<FakeRankingBotPersistentModel> FakeRankingUserModel::GeneratePersistentData() const {
    const Ref<FakeRankingBotPersistentModel> record = New<FakeRankingBotPersistentModel>();
    record->nick = _nick;
    record->difficultyId = _difficultyId;
    record->multiplier = _scoreMultiplier;
    record->accumulatedScores = _accumulatedScores;
    return record;
}

void FakeRankingUserModel::LoadPersistentData(const FakeRankingBotPersistentModel& record) {
    _nick = record.nick;
    // Set directly, because `SetDifficulty` would draw a new multiplier.
    _difficultyId = record.difficultyId;
    _scoreMultiplier = record.multiplier;
    _accumulatedScores = record.accumulatedScores;
}

std::string FakeRankingLocalUserModel::Nick() const {
    return _nickService->GetUserNick();
}

} // namespace game
