#pragma once

#include "game/Game.h"

namespace game {

class ManagersEventGameStaticModel;

/// The scoring of a managers event, and the offers beside its gachapon.
class IManagersEventStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    /// By the rarity of the ride's manager.
    virtual List<int> PointsPerClient() const = 0;
    virtual float SpecialClientBaseProbability() const = 0;
    virtual std::string FastTicketsInApp() const = 0;
    virtual std::string DoubleGachaponInApp() const = 0;
};

class ManagersEventStaticModel : public IManagersEventStaticModel {
public:
    explicit ManagersEventStaticModel(Ref<ManagersEventGameStaticModel> record);

    std::string Id() const override;
    List<int> PointsPerClient() const override;
    float SpecialClientBaseProbability() const override;
    std::string FastTicketsInApp() const override;
    std::string DoubleGachaponInApp() const override;

private:
    Ref<ManagersEventGameStaticModel> _record;
};

} // namespace game
