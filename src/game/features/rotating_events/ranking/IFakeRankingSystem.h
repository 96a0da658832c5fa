#pragma once

#include "game/features/rotating_events/ranking/FakeRankingPersistentModel.h"

namespace game {

class IFakeRankingStaticModel;

/// One entry of a ranking.
class IRankingUserModel : public virtual Object {
public:
    virtual std::string Nick() const = 0;
    virtual double Score() const = 0;

    /// What it will have when the event is over.
    virtual double FinalScore() const = 0;
};

/// A made-up rival.
class IFakeRankingUserModel : public IRankingUserModel {};

/// The ranking of one event. Scores follow the clock, so every answer is of this moment.
class IFakeRankingModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual List<Ref<IFakeRankingUserModel>> FakeUsers() const = 0;
    virtual Ref<IRankingUserModel> LocalUser() const = 0;
    virtual int FinishTimestamp() const = 0;
    virtual Ref<IFakeRankingStaticModel> StaticModel() const = 0;

    // The best first, and equal scores by nick.
    virtual List<Ref<IRankingUserModel>> GetFinalRankingUsersOrdered() const = 0;
    virtual List<Ref<IRankingUserModel>> GetRankingUsersOrdered() const = 0;

    // The winner's is 1.
    virtual int GetLocalUserPosition() const = 0;
    virtual int GetFinalLocalUserPosition() const = 0;
};

/// Runs one ranking.
class IFakeRankingController : public virtual Object {
public:
    virtual Ref<IFakeRankingModel> Model() const = 0;

    /// Gives the player points. Each rival earns its own share of them a while later.
    virtual void AddPoints(double points) = 0;

    /// Deals the rivals the strengths that suit a player who has come this far.
    virtual void RefreshDifficulty(int difficultyFactor) = 0;

    virtual Ref<FakeRankingPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const FakeRankingPersistentModel& record) = 0;
};

/// The events' rankings, in which the player competes against made-up rivals. Their ids are those of the events.
class IFakeRankingSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// One that exists is returned as it is. Nothing when the tables have no settings for rankings.
    virtual Ref<IFakeRankingController> CreateRankingController(const std::string& id, int finishTimestamp) = 0;
    virtual Ref<IFakeRankingController> FindRanking(const std::string& id) const = 0;
    virtual List<Ref<IFakeRankingController>> Find(const Callback<bool(IFakeRankingController&)>& predicate) const = 0;
    virtual void DeleteRanking(const std::string& id) = 0;

    virtual Ref<FakeRankingSystemPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<FakeRankingSystemPersistentModel>& record) = 0;
};

/// Binds the rankings against made-up rivals.
struct FakeRankingModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
