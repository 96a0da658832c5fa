#pragma once

#include "game/features/season_pass/ISeasonPassEventController.h"

namespace game {

/// What the models of the menu share: their pass, which they can still read after its end, and the making of others.
class SeasonPassUIModel : public virtual Object {
public:
    static void Describe(Type<SeasonPassUIModel>& type);
    explicit SeasonPassUIModel(const Ref<ISeasonPassEventController>& pass) : _pass(pass) {}

    const SeasonPassEventModel& Pass() const { return *_pass->Model(); }

protected:
    Ref<ISeasonPassEventController> _pass;
    Inject<Container> _container;
};

} // namespace game
