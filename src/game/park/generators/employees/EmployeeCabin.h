#pragma once

#include "game/Game.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// A cabin in a ride's template: its seats, and what shows each as taken or free.
class EmployeeCabin : public Component {
public:
    static void Describe(Type<EmployeeCabin>& type);

    /// Finds its seats and its build effect by their names.
    void RefreshReferences();

    void ActivateObject(int seatIndex) { ShowSeat(seatIndex, true); }
    void ActivateAllObjects() { ShowAllSeats(true); }
    void UnactivateObjects() { ShowAllSeats(false); }
    void PlayBuildParticle();
    const Ref<Node>& Lvl0Cabin() const { return lvl0Cabin; }

    List<Ref<Node>> seats;
    List<Ref<Node>> activeObjects;   ///< By seat, shown while it is taken.
    List<Ref<Node>> unactiveObjects; ///< By seat, shown while it is free.
    Ref<ParticleSystem> buildParticle;
    Ref<Node> lvl0Cabin; ///< What stands in its place until it is bought.

protected:
    void OnEnable() override;

private:
    void ShowSeat(int seatIndex, bool isTaken);
    void ShowAllSeats(bool isTaken);
};

} // namespace game
