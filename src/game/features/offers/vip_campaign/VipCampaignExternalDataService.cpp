/*
 * Works out the campaign's times and its income multiplier from the market tuning, the user's
 * record, researches and bonuses. Nothing is cached here, so a new research or bonus shows in the
 * next answer. Both durations go through `Lengthened`, which keeps their rules alike.
 */
#include "game/features/offers/vip_campaign/VipCampaignExternalDataService.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"

namespace game {

DESCRIBE(VipCampaignExternalDataService) {
    INJECT(_bonusesSystem, _researchesSystem, _premiumResearchSystem, _serverTime, _userModel);
}

int VipCampaignExternalDataService::CurrentTimestamp() const {
    return _serverTime->GetServerTimestamp();
}

int VipCampaignExternalDataService::VideoMaxSteps() const {
    return Tuning().videoMaxSteps;
}

int VipCampaignExternalDataService::GetNextVideoPowerUpTimeLeft() const {
    // With a reward time of 1000, a wait of 600 and the clock at 1200, 400 seconds are left; at
    // 1700 the answer is -100, as it is not held at 0.
    return _userModel->video_reward_time + Tuning().videoWaitTime - CurrentTimestamp();
}

float VipCampaignExternalDataService::GetVideoPowerUpMultiplier() const {
    const float research = _researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_GENEROUS_ADS);
    // Research and bonus are added to 1 before the tuning scales them: 0.5 and 0.25 with a
    // power-up of 2 give 1.75 * 2 = 3.5.
    return (research + 1 + _bonusesSystem->GetGlobalBonus(BonusesConstants::VIP_CAMPAIGN_MONEY_BONUS)) *
           static_cast<float>(Tuning().videoPowerUp);
}

int VipCampaignExternalDataService::GetVideoPowerUpDuration() const {
    return Lengthened(Tuning().videoPowerUpDuration, eResearchType::VIDEO_POWER_UP,
                      BonusesConstants::VIP_CAMPAIGN_DURATION_BONUS);
}

int VipCampaignExternalDataService::GetMaxVideoPowerUpDuration() const {
    return Lengthened(Tuning().maxVideoPowerUpDuration, eResearchType::MAX_VIDEO_POWER_UP,
                      BonusesConstants::VIP_CAMPAIGN_MAX_DURATION_BONUS);
}

const MarketTuning& VipCampaignExternalDataService::Tuning() {
    return MarketConfigurationStaticModel::Tuning();
}

// The research's "multiplier" is added as seconds, and the bonus then scales the sum: 600 with 120
// from research and a bonus of 0.25 gives 720 * 1.25 = 900.
int VipCampaignExternalDataService::Lengthened(int seconds, eResearchType research, const std::string& bonusId) const {
    if (_premiumResearchSystem->GetResearchActiveState(research)) {
        seconds += ToInt(_premiumResearchSystem->GetCurrentLevelResearchMultiplier(research));
    }
    return RoundToInt((1 + _bonusesSystem->GetGlobalBonus(bonusId)) * static_cast<float>(seconds));
}

} // namespace game
