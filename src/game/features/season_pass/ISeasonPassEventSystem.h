#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class SeasonPassEventStaticModel;

class SeasonPassSystemPersistentData : public PendingRecord {};

/// When a season pass runs, in the server's seconds, and how far the player has come in it.
class SeasonPassEventModel : public virtual Object {
public:
    virtual Ref<SeasonPassEventStaticModel> StaticModel() const = 0;
    virtual int StartTimestamp() const = 0;
    virtual int EndTimestamp() const = 0;
    virtual int GetCurrentRewardIndex() const = 0;
};

/// One season pass.
class ISeasonPassEventController : public virtual Object {
public:
    virtual Ref<SeasonPassEventModel> Model() const = 0;
    virtual bool IsActive() const = 0;
    virtual int GetPointsToReachNextReward() const = 0;
    virtual void AddPoints(int points, const std::string& source) = 0;
    virtual void ClaimFinalReward() = 0;
    virtual int ActiveTimeLeft() const = 0;
    virtual bool HasPremium() const = 0;
    virtual bool IsElite() const = 0;
};

/// Gives the player points of the current pass.
class SeasonPassPointsUseCases : public virtual Object {
public:
    void AddPointsToCurrentSeasonPass(int points, bool addToCache, const std::string& sourceId);
    void AddPointsToCurrentSeasonPassWithParticle(int points, bool addToCache, const std::string& sourceId);
};

/// The season passes.
class ISeasonPassEventSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline() = 0;
    virtual bool IsAnySeasonPassEventActive() const = 0;
    virtual List<Ref<ISeasonPassEventController>> EventControllers() const = 0;
    virtual Ref<ISeasonPassEventController> GetCurrentSeasonPass() const = 0;
    virtual Ref<SeasonPassSystemPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<SeasonPassSystemPersistentData>& record) = 0;
};

/// Binds the season pass and its points.
struct SeasonPassModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
