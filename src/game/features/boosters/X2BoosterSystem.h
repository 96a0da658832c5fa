#pragma once

#include "game/features/boosters/TimedBooster.h"

namespace game {

class IVipCampaignService;

/// Times the offers of doubled income. The VIP campaign grants it, and while that runs the booster counts as active.
class IX2BoosterSystem : public virtual IBooster {
public:
    float ElapsedTimeSinceLastBooster() const { return ElapsedTimeSinceLastBoost(); }
};

class X2BoosterSystem : public IX2BoosterSystem, public TimedBooster {
public:
    static void Describe(Type<X2BoosterSystem>& type);

    game::BoosterType BoosterType() const override { return BoosterType::X2; }
    Ref<game::BoosterStaticModel> BoosterStaticModel() const override { return _record; }

    void Initialize() override;
    /// The next wait is as long as the last one.
    void Boost() override;
    bool IsBoosterActive() const override;

private:
    Inject<IVipCampaignService> _vipCampaignService;

    Ref<game::BoosterStaticModel> _record;
};

/// Binds the booster of doubled income.
struct X2BoosterInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
