// What the rotating events need of the rest of the game.
#pragma once

#include "game/Game.h"

namespace game {

class RotatingEventBaseController;
class RotatingEventDynamicModel;
class RotatingEventRankingRewardStaticModel;
class RotatingEventRewardStaticModel;
class RotatingEventStaticModel;

/// Reads the events' tables. An id that is not there gives nothing.
class IRotatingEventsStaticModelService : public virtual Object {
public:
    virtual Ref<RotatingEventStaticModel> Find(const std::string& id) const = 0;
    virtual List<Ref<RotatingEventRewardStaticModel>> FindAllRewards() const = 0;
    virtual Ref<RotatingEventRewardStaticModel> FindReward(const std::string& id) const = 0;
    virtual Ref<RotatingEventRankingRewardStaticModel> FindRankingReward(const std::string& id) const = 0;
};

/// Knows which event the server has sent, if any.
class IRotatingEventsDynamicModelService : public virtual Object {
public:
    virtual Ref<RotatingEventDynamicModel> Find() const = 0;
};

/// Decides who may take part.
class IRotatingEventsEnableService : public virtual Object {
public:
    virtual bool IsEnabled() const = 0;
    virtual void Initialize() = 0;

    /// Whether there is an event, and its island is unlocked.
    virtual bool CheckRotationEventRequirements(const Ref<RotatingEventBaseController>& controller) const = 0;
};

/// Puts an event together from its tables.
class IRotatingEventsControllerFactory : public virtual Object {
public:
    /// Nothing when the template, its type or one of its free rewards is unknown.
    virtual Ref<RotatingEventBaseController> Create(const std::string& templateId,
                                                    const Ref<RotatingEventDynamicModel>& dynamicModel) const = 0;
};

/// A pass counts only for the event that it was bought in.
class IRotatingEventPremiumPassService : public virtual Object {
public:
    virtual bool HasPremiumPass() const = 0;
};

/// Hears what happens to the event.
class IRotatingEventsEventListener : public virtual Object {
public:
    virtual void OnRotatingEventStarted(RotatingEventBaseController& controller) = 0;
    virtual void OnRotatingEventFinished(RotatingEventBaseController& controller) = 0;

    /// The save that is being loaded is not of a running event.
    virtual void OnRotatingEventLoadAsFinished() = 0;
    virtual void OnProgressAdded(double percentage) = 0;
};

/// Sets how the events' lists are kept up to date.
class RotatingEventsSettings : public virtual Object {
public:
    static void Describe(Type<RotatingEventsSettings>& type);

    int checkListWaitTime = 0; ///< In seconds.
};

} // namespace game
