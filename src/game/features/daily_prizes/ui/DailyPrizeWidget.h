#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IDailyPrizeRewardWidgetModel;
class IDailyPrizeWidgetModel;

/// One reward of a day.
class DailyPrizeRewardWidget : public Component {
public:
    static void Describe(Type<DailyPrizeRewardWidget>& type);

    void Refresh(const IDailyPrizeRewardWidgetModel& model);

private:
    Ref<Image> _icon;
    Ref<Image> _amountIcon;
    Ref<Label> _amount;
};

/// One look of a day. It shows as many rewards as it has slots for.
class DailyPrizeWidgetState : public Component {
public:
    static void Describe(Type<DailyPrizeWidgetState>& type);

    void Refresh(const List<Ref<IDailyPrizeRewardWidgetModel>>& rewards);

private:
    List<Ref<DailyPrizeRewardWidget>> _rewards;
};

/// A day of the calendar: claimed, due, or still to come.
class DailyPrizeWidget : public Component {
public:
    static void Describe(Type<DailyPrizeWidget>& type);

    void Refresh(const IDailyPrizeWidgetModel& model);

private:
    Ref<DailyPrizeWidgetState> _claimedState;
    Ref<DailyPrizeWidgetState> _completedState;
    Ref<DailyPrizeWidgetState> _pendingState;
    Ref<Label> _day;
};

} // namespace game
