/*
 * Declares the factory through which WeekdayEventsSystem gets its controllers. The model passed in
 * needs a static model, because the type that decides the class is read from there.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IWeekdayEventModel;
class WeekdayEventController;

/// Makes the controller that suits an event's type.
class IWeekdayEventsFactory : public virtual Object {
public:
    virtual Ref<WeekdayEventController> Create(const Ref<IWeekdayEventModel>& model) const = 0;
};

class WeekdayEventsFactory : public IWeekdayEventsFactory {
public:
    static void Describe(Type<WeekdayEventsFactory>& type);

    Ref<WeekdayEventController> Create(const Ref<IWeekdayEventModel>& model) const override;

private:
    Inject<Container> _container;
};

} // namespace game
