#pragma once

#include "game/Game.h"

namespace game {

/// Points that a rival has from a time on.
struct ScoreEntry {
    static void Describe(Type<ScoreEntry>& type);

    double Points = 0;
    int Timestamp = 0;
};

/// A rival in the save.
class FakeRankingBotPersistentModel : public virtual Object {
public:
    static void Describe(Type<FakeRankingBotPersistentModel>& type);

    std::string nick;
    std::string difficultyId;
    float multiplier = 1;
    List<ScoreEntry> accumulatedScores;
};

/// A ranking in the save.
class FakeRankingPersistentModel : public virtual Object {
public:
    static void Describe(Type<FakeRankingPersistentModel>& type);

    std::string id;
    List<Ref<FakeRankingBotPersistentModel>> bots;
    double userScore = 0;
    int finishTimestamp = 0;
};

/// The rankings in the save.
class FakeRankingSystemPersistentModel : public virtual Object {
public:
    static void Describe(Type<FakeRankingSystemPersistentModel>& type);

    List<Ref<FakeRankingPersistentModel>> rankings;
};

} // namespace game
