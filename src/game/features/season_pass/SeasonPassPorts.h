#pragma once

#include "game/features/season_pass/ISeasonPassEventController.h"

// What the season passes need of the park.

namespace game {

class SeasonPassEventController;

/// The tables, and the server's records. An id that a table lacks is logged, and gives nothing.
class ISeasonPassEventRepository : public virtual Object {
public:
    virtual Ref<GalvoraSeasonPassEventStaticModel> GetSeasonPass(const std::string& id) const = 0;
    virtual List<Ref<GalvoraSeasonPassEventStaticModel>> GetSeasonPasses() const = 0;
    virtual Ref<SeasonPassRewardStaticModel> GetSeasonPassReward(const std::string& id) const = 0;
    virtual List<Ref<SeasonPassRewardStaticModel>> GetSeasonPassRewards() const = 0;
    /// A blank record, made anew each time, for a pass that the player has never had.
    virtual Ref<SeasonPassEventDynamicModel> GetSeasonPassDynamicModel(const std::string& staticId) const = 0;
};

/// Tells the analytics and the open menus what has happened in a pass.
class ISeasonPassEventsEmitter : public virtual Object {
public:
    static void InstallBindings(Container& container);

    virtual void OnPointsAdded(ISeasonPassEventController& controller, int pointsAdded,
                               const std::string& sourceId) = 0;
    virtual void OnClaimRewardSuccess(ISeasonPassEventController& controller, IRewardController& rewardController) = 0;
    virtual void OnClaimFinalRewardSuccess(ISeasonPassEventController& controller) = 0;
    virtual void OnQuestReplaced(int slotIndex) = 0;
};

class IRewardModelFactory : public virtual Object {
public:
    virtual Ref<RewardModel> Create(const Ref<SeasonPassRewardStaticModel>& staticModel) = 0;
};

class IRewardControllerFactory : public virtual Object {
public:
    virtual Ref<IRewardController> Create(const Ref<RewardModel>& model) = 0;
};

class IRewardStepModelFactory : public virtual Object {
public:
    virtual Ref<RewardStepModel> Create(int goal) = 0;
};

class IRewardStepControllerFactory : public virtual Object {
public:
    virtual Ref<IRewardStepController> Create(const Ref<RewardStepModel>& model) = 0;
};

class ISeasonPassEventModelFactory : public virtual Object {
public:
    virtual Ref<SeasonPassEventModel> Create(const Ref<GalvoraSeasonPassEventStaticModel>& staticModel) = 0;
};

class ISeasonPassEventControllerFactory : public virtual Object {
public:
    virtual Ref<SeasonPassEventController> Create(const Ref<SeasonPassEventModel>& model) = 0;
};

} // namespace game
