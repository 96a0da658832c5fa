/*
 * Keeps the campaign apart from the systems it draws on: its logic can ask this one interface for
 * the clock, the limits and the strength of the power-up, and the implementation gathers them from
 * the injected systems and the static tuning.
 */
#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

class IBonusesSystem;
class IResearchesSystem;
class PremiumResearchSystem;
class ServerTimeController;
class UserModel;
struct MarketTuning;

/// What the campaign reads of the rest of the game.
class IVipCampaignExternalDataService : public virtual Object {
public:
    virtual int CurrentTimestamp() const = 0;
    virtual int VideoMaxSteps() const = 0;
    // Goes below 0 once the wait is over, so callers must compare and not expect a stop at 0.
    virtual int GetNextVideoPowerUpTimeLeft() const = 0;
    // A whole factor for the income, with the 1 already in it, and not a bonus to add.
    virtual float GetVideoPowerUpMultiplier() const = 0;
    virtual int GetVideoPowerUpDuration() const = 0;
    virtual int GetMaxVideoPowerUpDuration() const = 0;
};

/// Reads the park's tuning, researches and bonuses.
class VipCampaignExternalDataService : public IVipCampaignExternalDataService {
public:
    static void Describe(Type<VipCampaignExternalDataService>& type);

    int CurrentTimestamp() const override;
    int VideoMaxSteps() const override;
    int GetNextVideoPowerUpTimeLeft() const override;
    float GetVideoPowerUpMultiplier() const override;
    int GetVideoPowerUpDuration() const override;
    int GetMaxVideoPowerUpDuration() const override;

private:
    static const MarketTuning& Tuning();
    // Shared by both durations, which differ only in the base seconds, the research and the bonus
    // they pass.
    int Lengthened(int seconds, eResearchType research, const std::string& bonusId) const;

    Inject<IBonusesSystem> _bonusesSystem;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<UserModel> _userModel;
};

} // namespace game
