#pragma once

#include "game/Game.h"

namespace game::park {

class IPeopleController;

/// The park's visitors, by id.
class PeopleSystem : public Component {
public:
    /// Empty at the limit of visitors.
    Ref<IPeopleController> CreateNormalClient();
    Ref<IPeopleController> CreateVIPClient();
    Ref<IPeopleController> GetControllerFor(int id) const;
    int PeoplePurchasingCount() const;
    const Map<std::string, int>& FansInPark() const;
    Vec3 GetWorldPosition(int id) const;
    double GetValueFor(int id) const;
    void AddValueTo(int id, double value);
    void GoToCheckout(int id);
    void PayInCheckout(int id);
    void SetInWaitingZone(int id);
    void ForceExitWaiting(int id);
    void ForceExitWaitingWC(int id);
    void ExitMarket(int id);
};

} // namespace game::park
