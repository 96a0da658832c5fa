#pragma once

#include "game/Game.h"

namespace game::park {

class GeneratorControllerBase;

/// Shares the arriving visitors out among the entrances.
class CheckoutSystem : public Component {
public:
    void AddCheckout(const Ref<GeneratorControllerBase>& controller);
    void DeleteAllCheckouts();
    void CheckSpecialCheckouts();
    double GetCheckoutsClientPerMin() const;
};

} // namespace game::park
