#pragma once

#include "game/features/prizes/ui/IPrizeUIModel.h"

namespace game {

/// A prize that is won at some number of points.
class IPrizeGoalWidgetUIModel : public virtual Object {
public:
    enum class eState { NONE, CLAIMED, CLAIMABLE, LOCKED };

    virtual Ref<IPrizeUIModel> Prize() const = 0;
    virtual eState State() const = 0;
    virtual int GoalValue() const = 0;
    /// Also true on a track that the player has not bought.
    virtual bool HasReachedGoal() const = 0;
    virtual bool IsTrackOwned() const = 0;
};

ENUM_NAMES(IPrizeGoalWidgetUIModel::eState, NONE, CLAIMED, CLAIMABLE, LOCKED);

/// What an event knows of one of its prizes.
class IPrizeGoalData : public virtual Object {
public:
    using eState = IPrizeGoalWidgetUIModel::eState;

    virtual PrizeData Prize() const = 0;
    virtual eState State() const = 0;
    virtual int GoalValue() const = 0;
    virtual bool HasReachedGoal() const = 0;
    /// Always true on the free track.
    virtual bool IsTrackOwned() const = 0;
};

/// Made with `Create<PrizeGoalWidgetUIModel>(goalData)`.
class PrizeGoalWidgetUIModel : public IPrizeGoalWidgetUIModel {
public:
    static void Describe(Type<PrizeGoalWidgetUIModel>& type);
    explicit PrizeGoalWidgetUIModel(const Ref<IPrizeGoalData>& data) : _data(data) {}

    const Ref<IPrizeGoalData>& PrizeGoalData() const { return _data; }
    Ref<IPrizeUIModel> Prize() const override { return _prize; }
    eState State() const override { return _data->State(); }
    int GoalValue() const override { return _data->GoalValue(); }
    bool HasReachedGoal() const override { return _data->HasReachedGoal(); }
    bool IsTrackOwned() const override { return _data->IsTrackOwned(); }

private:
    void OnInject() override;

    Inject<Container> _container;
    Ref<IPrizeGoalData> _data;
    Ref<IPrizeUIModel> _prize;
};

} // namespace game
