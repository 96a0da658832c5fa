/*
 * Supplies small models for shared widgets: figures, progress bars, resources, milestones,
 * rewards, income and steps. Most are plain fields read back through getters. The labelled
 * progress bar and the resource model instead build on real model classes, and so reuse their
 * behaviour and stored members.
 */
#pragma once

#include "engine/core/locale/Format.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/resources/BasicResourceUIModel.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"
#include "game/ui/widgets/stats/IncomePerMinuteWidget.h"
#include "game/ui/widgets/steps/StepWidget.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestFigureUIModel : public IFigureUIModel {
public:
    Ref<Sprite> BaseIcon() const override { return baseIcon; }
    Ref<Sprite> FigureIcon() const override { return figureIcon; }

    Ref<Sprite> baseIcon;
    Ref<Sprite> figureIcon;
};

class TestProgressBarWidgetModel : public IProgressBarModel {
public:
    double CurrentAmount() const override { return currentAmount; }
    double MaxAmount() const override { return maxAmount; }

    double currentAmount = 0;
    // Starts at 1 rather than 0, so that a fresh model's ratio of current to maximum is 0 / 1 = 0
    // and not a division by zero.
    double maxAmount = 1;
};

class TestProgressBarLabelWidgetModel : public ProgressBarUIModel {
public:
    // Passes a current amount of 0, a maximum of 1 and the function that turns an amount into
    // label text. The lambda captures nothing, so it holds no reference that could outlive its
    // owner.
    TestProgressBarLabelWidgetModel()
        : ProgressBarUIModel(0, 1, [](double amount) { return Format("{0:N0}", amount); }) {}
};

// Keeps its values in members inherited from BasicResourceUIModel. The setters write those members
// directly, one at a time, so a preview can change a model after it has been built.
class TestResourceUIModel : public BasicResourceUIModel {
public:
    TestResourceUIModel(eResource resource, double amount) : BasicResourceUIModel(resource, amount) {}

    // Replaces only the resource kind; the amount and both stored icons stay as they were, so set
    // the icons again if they should match.
    void SetResource(eResource resource) { _resource = resource; }
    void SetAmount(double amount) { _amount = amount; }
    // Takes the reference by value and moves it into the member, which avoids a second copy of the
    // handle.
    void SetIcon(Ref<Sprite> icon) { _icon = std::move(icon); }
    void SetBigIcon(Ref<Sprite> bigIcon) { _bigIcon = std::move(bigIcon); }
};

class TestMilestoneUIModel : public IMilestoneUIModel {
public:
    int Points() const override { return points; }
    bool IsReached() const override { return isReached; }

    int points = 0;
    // Not compared with points or with the bar's currentPoints. With currentPoints at 30, a
    // milestone at 20 still reports false until this is set.
    bool isReached = false;
};

class TestMilestonesProgressBarUIModel : public IMilestonesProgressBarUIModel {
public:
    List<Ref<IMilestoneUIModel>> Milestones() const override { return milestones; }
    double CurrentPoints() const override { return currentPoints; }

    List<Ref<IMilestoneUIModel>> milestones;
    double currentPoints = 0;
};

class TestRewardInfoWidgetModel : public IRewardInfoWidgetModel {
public:
    std::string Value() const override { return value; }
    Ref<Sprite> MiniIcon() const override { return miniIcon; }
    Ref<Sprite> BigIcon() const override { return bigIcon; }

    std::string value;
    Ref<Sprite> miniIcon;
    Ref<Sprite> bigIcon;
};

class TestIncomePerMinuteWidgetUIModel : public IIncomePerMinuteWidgetUIModel {
public:
    std::string ShopId() const override { return shopId; }
    double IncomePerMinute() const override { return incomePerMinute; }

    std::string shopId;
    double incomePerMinute = 0;
};

class TestStepWidgetUIModel : public IStepWidgetUIModel {
public:
    eState State() const override { return state; }

    // Begins as completed, by name, so a step that should look otherwise needs its state assigned.
    eState state = eState::COMPLETED;
};

} // namespace game
