/*
 * Declares a ranking's entries and the controller that changes them. The controller creates the
 * model and writes to its public lists, while others get it as IFakeRankingModel, whose methods
 * give positions and ordered copies.
 */
#pragma once

#include "game/features/rotating_events/ranking/FakeRankingUserModel.h"

namespace game {

class IFakeRankingEventsEmitter;

/// The entries of one ranking.
class FakeRankingModel : public IFakeRankingModel {
public:
    static void Describe(Type<FakeRankingModel>& type);

    FakeRankingModel(std::string id, int finishTimestamp) : _id(std::move(id)), _finishTimestamp(finishTimestamp) {}

    const std::string& Id() const override { return _id; }
    List<Ref<IFakeRankingUserModel>> FakeUsers() const override;
    Ref<IRankingUserModel> LocalUser() const override { return localUser; }
    int FinishTimestamp() const override { return _finishTimestamp; }
    Ref<IFakeRankingStaticModel> StaticModel() const override;

    List<Ref<IRankingUserModel>> GetFinalRankingUsersOrdered() const override;
    List<Ref<IRankingUserModel>> GetRankingUsersOrdered() const override;
    // Positions count from 1, so the leader at index 0 is in place 1. Each call sorts the whole
    // ranking again, so keep the result rather than asking repeatedly.
    int GetLocalUserPosition() const override { return GetRankingUsersOrdered().IndexOf(LocalUser()) + 1; }
    int GetFinalLocalUserPosition() const override { return GetFinalRankingUsersOrdered().IndexOf(LocalUser()) + 1; }

    // Leaves out the player, who is kept in localUser and joined to the rivals when they are
    // ordered.
    List<Ref<FakeRankingUserModel>> fakeUsers;
    Ref<FakeRankingLocalUserModel> localUser;

private:
    List<Ref<IRankingUserModel>> OrderBy(double (IRankingUserModel::*score)() const) const;

    Inject<IFakeRankingRepository> _repository;
    std::string _id;
    int _finishTimestamp;
};

/// Fills a ranking with rivals, and passes the player's points on to them.
class FakeRankingController : public IFakeRankingController {
public:
    static void Describe(Type<FakeRankingController>& type);

    // Not part of the interface: whoever creates the controller must call it before handing the
    // controller on.
    void Initialize(const std::string& id, int finishTimestamp);

    Ref<IFakeRankingModel> Model() const override { return _model; }
    void AddPoints(double points) override;
    void RefreshDifficulty(int difficultyFactor) override;

    Ref<FakeRankingPersistentModel> GeneratePersistentData() const override;

    /// Saved rivals beyond the ranking's size are dropped.
    void LoadPersistentData(const FakeRankingPersistentModel& record) override;

private:
    Inject<Container> _container;
    Inject<IFakeRankingNickService> _nickService;
    Inject<IFakeRankingEventsEmitter> _eventsEmitter;
    // Null until Initialize has run.
    Ref<FakeRankingModel> _model;
};

} // namespace game
