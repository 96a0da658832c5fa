#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"

namespace game::park {

/// Drives one entrance.
class CheckoutController : public GeneratorControllerBase {
public:
    bool CanPlaceNew() const;
    void SetPeopleOnQueue(const Ref<IPeopleController>& visitor);
};

} // namespace game::park
