#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace engine {
class Sprite;
}

namespace game {

/// One quest of an event or of the season pass.
class IQuestWidgetUIModel : public virtual Object {
public:
    enum class eState { IN_PROGRESS, COMPLETED, LOCKED, COOLDOWN };

    virtual std::string TierId() const = 0;
    virtual std::string QuestId() const = 0;
    virtual eState State() const = 0;
    virtual Ref<Sprite> QuestIcon() const = 0;
    virtual std::string QuestDesc() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual int RewardAmount() const = 0;
    virtual std::string CooldownText() const = 0;
    virtual bool CanNavigate() const = 0;
    /// Its goal is reached, whether or not its tier is bought.
    virtual bool IsCompleted() const = 0;
    /// What unlocking its tier costs; empty where that leads to an offer first.
    virtual std::string TierPrice() const { return {}; }
};

ENUM_NAMES(IQuestWidgetUIModel::eState, IN_PROGRESS, COMPLETED, LOCKED, COOLDOWN);

/// The quests of one tier of a pass.
class ITierQuestsWidgetUIModel : public virtual Object {
public:
    virtual std::string TierId() const = 0;
    virtual List<Ref<IQuestWidgetUIModel>> Quests() const = 0;
};

class IQuestWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimQuestButtonClicked(const std::string& questId) = 0;
    virtual void OnQuestNavigationButtonClicked(const std::string& questId) = 0;
    virtual void OnQuestPurchaseTierButtonClicked(const std::string& tierId) = 0;
};

} // namespace game
