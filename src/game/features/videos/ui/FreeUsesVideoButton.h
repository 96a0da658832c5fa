#pragma once

#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/videos/ui/PremiumMarketButton.h"

namespace engine {
class Label;
}
namespace game {

class BoostersSystem;
class VipVideoService;

/// The video button of an offer whose first few uses are free. While any is left, it says how many.
class FreeUsesVideoButton : public PremiumMarketButton {
public:
    static void Describe(Type<FreeUsesVideoButton>& type);

    void Tick(float deltaTime) override;

protected:
    virtual int FreeUsesLeft() const = 0;
    virtual int FreeUsesTotal() const = 0;
    bool CheckShouldBeFree() const override { return !IsNoAdsActive() && FreeUsesLeft() > 0; }

private:
    Ref<Label> _freeVipsLeft;
    Ref<Label> _freeVipsTotal;
};

/// Counts the free uses of one kind of booster.
class BoosterVideoButton : public FreeUsesVideoButton {
public:
    static void Describe(Type<BoosterVideoButton>& type);

    void SetBoosterType(BoosterType boosterType) { _boosterType = boosterType; }

protected:
    int FreeUsesLeft() const override;
    int FreeUsesTotal() const override;

private:
    Inject<BoostersSystem> _boostersSystem;
    BoosterType _boosterType = BoosterType::None;
};

/// Counts the investors who pay without a video.
class InvestorVideoButton : public FreeUsesVideoButton {
public:
    static void Describe(Type<InvestorVideoButton>& type);

protected:
    int FreeUsesLeft() const override;
    int FreeUsesTotal() const override;

private:
    Inject<VipVideoService> _vipVideoService;
};

} // namespace game
