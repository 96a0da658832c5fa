#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IWeekdayEventController;

/// The weekday event that the HUD shows, if there is one.
class WeekdayEventMainMenuWidgetUIModel : public virtual Object {
public:
    explicit WeekdayEventMainMenuWidgetUIModel(Ref<IWeekdayEventController> event) : controller(std::move(event)) {}

    Ref<IWeekdayEventController> controller;
};

class WeekdayEventMainMenuWidget : public BaseWidgetOf<WeekdayEventMainMenuWidgetUIModel> {};

} // namespace game
