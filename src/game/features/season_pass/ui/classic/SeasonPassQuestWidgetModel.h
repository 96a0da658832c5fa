#pragma once

#include "game/features/season_pass/ui/classic/IBaseQuestModel.h"

namespace game {

class ISeasonPassEventSystem;
class ISeasonPassQuestsService;

/// One quest of the menu with two tracks.
class ISeasonPassQuestWidgetModel : public IBaseQuestModel {
public:
    enum class eState { COMPLETED, IN_PROGRESS, LOCKED };

    virtual eState State() const = 0;
    std::string QuestId() const { return Id(); }
    virtual std::string TemplateId() const = 0;
    /// Its place among the group's quests, or -1.
    virtual int SlotIndex() const = 0;
    virtual std::string Description() const = 0;
    virtual bool HasExpired() const = 0;
    virtual int ActiveRemainingTime() const = 0;

    /// False in a premium slot, until the player has both the track and the booster.
    virtual bool CanBeClaimed() const = 0;
    /// Before the booster.
    virtual int RewardQuantity() const = 0;
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual bool HasMultiplier() const = 0;
    virtual std::string RemovePrice() const = 0;

    virtual bool ShowGoButton() const = 0;
    virtual std::string NavigationType() const = 0;
    virtual std::string NavigationId() const = 0;
};

ENUM_NAMES(ISeasonPassQuestWidgetModel::eState, COMPLETED, IN_PROGRESS, LOCKED);

class ISeasonPassQuestWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimButtonClicked(ISeasonPassQuestWidgetModel& quest) = 0;
    virtual void OnGoButtonClicked(ISeasonPassQuestWidgetModel& quest) = 0;
    virtual void OnRemoveButtonClicked(ISeasonPassQuestWidgetModel& quest) = 0;
};

/// The page of quests.
class ISeasonPassQuestSubMenuModel : public virtual Object {
public:
    virtual List<Ref<ISeasonPassQuestWidgetModel>> AvailableQuestsModels() const = 0;
    /// Those that are still locked.
    virtual List<Ref<ISeasonPassQuestWidgetModel>> PremimumQuestsModels() const = 0;
    virtual std::string PremiumDescription() const = 0;
};

/// The slots of the current pass.
class SeasonPassQuestSubMenuModel : public ISeasonPassQuestSubMenuModel {
public:
    static void Describe(Type<SeasonPassQuestSubMenuModel>& type);

    List<Ref<ISeasonPassQuestWidgetModel>> AvailableQuestsModels() const override { return Quests(true); }
    List<Ref<ISeasonPassQuestWidgetModel>> PremimumQuestsModels() const override { return Quests(false); }
    std::string PremiumDescription() const override;

private:
    List<Ref<ISeasonPassQuestWidgetModel>> Quests(bool canBeClaimed) const;

    Inject<Container> _container;
    Inject<ISeasonPassQuestsService> _questsService;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
};

} // namespace game
