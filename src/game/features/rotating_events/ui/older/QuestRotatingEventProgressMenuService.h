/*
 * Declares the one service that the progress menu and its pages depend on, for reading as well as
 * for acting. Reads return models behind interfaces; actions take only the id of a reward or
 * quest. Callers therefore never touch the event's own systems, which the class at the end holds
 * as injected fields.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IQuestRelatedRotatingEventUIService;
class IQuestRotatingEventProgressMenuModel;
class IQuestRotatingEventRewardsSubmenuModel;
class IQuestRotatingEventTasksSubmenuModel;
class IRotatingEventQuestsSystem;
class RotatingEventsService;

/// What the progress menu and its two pages show and do. A claim of something that cannot be claimed does nothing.
class IQuestRotatingEventProgressMenuService : public virtual Object {
public:
    // Each of the three getters returns a new model on every call, so a caller that wants to keep
    // one has to hold the Ref.
    virtual Ref<IQuestRotatingEventProgressMenuModel> GetMenuModel() const = 0;
    virtual Ref<IQuestRotatingEventRewardsSubmenuModel> GetSubmenuRewardsModel() const = 0;
    virtual Ref<IQuestRotatingEventTasksSubmenuModel> GetSubmenuTasksModel() const = 0;
    // Returns nothing, so a caller can't tell a claim that was made from one that was passed over.
    virtual void ClaimReward(const std::string& rewardId) = 0;
    virtual void NavigateQuest(const std::string& questId) = 0;
    virtual void ClaimQuest(const std::string& questId) = 0;
};

/// Passes the menu's wishes on to the running event.
class QuestRotatingEventProgressMenuService : public IQuestRotatingEventProgressMenuService {
public:
    static void Describe(Type<QuestRotatingEventProgressMenuService>& type);

    Ref<IQuestRotatingEventProgressMenuModel> GetMenuModel() const override;
    Ref<IQuestRotatingEventRewardsSubmenuModel> GetSubmenuRewardsModel() const override;
    Ref<IQuestRotatingEventTasksSubmenuModel> GetSubmenuTasksModel() const override;
    void ClaimReward(const std::string& rewardId) override;
    void NavigateQuest(const std::string& questId) override;
    void ClaimQuest(const std::string& questId) override;

private:
    Inject<Container> _diContainer;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    // Used for reward claims, which need the controller of the current event.
    Inject<RotatingEventsService> _rotatingEventsService;
};

} // namespace game
