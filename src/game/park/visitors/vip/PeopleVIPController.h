#pragma once

#include "game/park/visitors/people/PeopleController.h"
#include "game/park/visitors/people/PeopleView.h"

namespace game {

/// An investor's figure, which gets out at the car park's VIP bay.
class PeopleVIPView : public PeopleView {
public:
    void SpawnPerson() override;
};

/// An investor. Its model carries the reward.
class PeopleVIPController : public PeopleController {
public:
    PeopleVIPController(const Ref<PeopleModel>& model, const Ref<PeopleVIPView>& view);

    Ref<PeopleVIPView> View() const { return _vipView; }

    /// False while the server has yet to say how many gems it brings.
    bool IsRewardKnown() const;

    /// Each is 0 when it brings the other.
    int Gems() const;
    double Money() const;

private:
    Weak<PeopleVIPView> _vipView;
};

} // namespace game
