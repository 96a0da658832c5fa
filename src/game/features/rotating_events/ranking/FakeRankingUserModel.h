#pragma once

#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"

namespace game {

class IFakeRankingNickService;
class IFakeRankingRepository;
class IFakeRankingSettingsService;
class ITimeProvider;

/// A rival. It copies the player's gains after a delay, and never falls below what its kind earns by itself.
class FakeRankingUserModel : public IFakeRankingUserModel {
public:
    static void Describe(Type<FakeRankingUserModel>& type);

    explicit FakeRankingUserModel(std::string nick) : _nick(std::move(nick)) {}

    std::string Nick() const override { return _nick; }
    double Score() const override;
    double FinalScore() const override;

    const std::string& DifficultyId() const { return _difficultyId; }
    float ScoreMultiplier() const { return _scoreMultiplier; }
    const List<ScoreEntry>& AccumulatedScores() const { return _accumulatedScores; }

    /// Another kind than before draws a new multiplier. Nobody loses points by that.
    void SetDifficulty(const std::string& difficultyId);
    void AddPoints(double points);

    Ref<FakeRankingBotPersistentModel> GeneratePersistentData() const;
    void LoadPersistentData(const FakeRankingBotPersistentModel& record);

private:
    double OwnScore() const;
    double MirroredScoreAt(int timestamp) const;

    Inject<IFakeRankingRepository> _repository;
    Inject<IFakeRankingSettingsService> _settingsService;
    Inject<ITimeProvider> _timeProvider;

    std::string _nick;
    std::string _difficultyId;
    List<ScoreEntry> _accumulatedScores; ///< In the order of time.
    float _scoreMultiplier = 1;
};

/// The player.
class FakeRankingLocalUserModel : public IRankingUserModel {
public:
    static void Describe(Type<FakeRankingLocalUserModel>& type);

    std::string Nick() const override;
    double Score() const override { return _score; }
    double FinalScore() const override { return _score; }
    void SetScore(double score) { _score = score; }

private:
    Inject<IFakeRankingNickService> _nickService;
    double _score = 0;
};

} // namespace game
