#pragma once

#include "game/features/rewards/spins/ui/GachaItemWidgetUIModel.h"

namespace game {

class IProgressBarLabelModel;
class IResourceUIModel;

/// The spin that a super video earns, a few times a day.
class ISuperVideoOfferMenuUIModel : public virtual Object {
public:
    virtual std::string SpinId() const = 0;
    /// The next must be waited for. Not so once the day's are used up.
    virtual bool IsInCooldown() const = 0;
    /// One was earned and never arrived, so the next tap launches it.
    virtual bool IsSpinOwed() const = 0;
    virtual int AvailableAttempts() const = 0;
    virtual int MaxAttempts() const = 0;
    virtual GachaItemUIModels GachaModels() const = 0;
    /// The gems that stand in for the video.
    virtual Ref<IResourceUIModel> Cost() const = 0;
    virtual Ref<IProgressBarLabelModel> CooldownBarModel() const = 0;
};

/// For previews.
class TestSuperVideoOfferMenuUIModel : public ISuperVideoOfferMenuUIModel {
public:
    std::string SpinId() const override { return spinId; }
    bool IsInCooldown() const override { return isInCooldown; }
    bool IsSpinOwed() const override { return false; }
    int AvailableAttempts() const override { return availableAttempts; }
    int MaxAttempts() const override { return maxAttempts; }
    GachaItemUIModels GachaModels() const override { return gachaModels; }
    Ref<IResourceUIModel> Cost() const override { return cost; }
    Ref<IProgressBarLabelModel> CooldownBarModel() const override { return cooldownBarModel; }

    std::string spinId;
    bool isInCooldown = false;
    int availableAttempts = 0;
    int maxAttempts = 0;
    GachaItemUIModels gachaModels;
    Ref<IResourceUIModel> cost;
    Ref<IProgressBarLabelModel> cooldownBarModel;
};

class ISuperVideoOfferMenuUIService : public virtual Object {
public:
    static constexpr const char* SPIN = "SUPERVIDEO_GACHA_SPIN";
    static constexpr const char* CONTEXT = "GACHA_SUPER_VIDEO";

    virtual Ref<ISuperVideoOfferMenuUIModel> GetMenuUIModel() const = 0;
    virtual GachaItemUIModels GetGachaModels(const Ref<GachaViewStaticModel>& gachaView) const = 0;
    /// Asks for confirmation first.
    virtual void BuyOffer() = 0;
    virtual void WatchVideo() = 0;
};

} // namespace game
