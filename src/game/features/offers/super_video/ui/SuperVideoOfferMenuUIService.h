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
