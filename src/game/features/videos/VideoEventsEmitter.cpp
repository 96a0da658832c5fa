/*
 * Passes a watched video on to the features that count it. CountVideo feeds the piggy bank and the
 * quality seal and then saves; OnVideoShownSuccess does the same and also queues an event when the
 * player has no ads.
 */
#include "game/features/videos/VideoEventsEmitter.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

namespace {

const List<std::string> PiggyBankContexts{"Visitors", "Entrances", "Attractions", "Investor"};
constexpr const char* PiggyBankGems = "piggy_bank_gems";

} // namespace

DESCRIBE(VideoEventsEmitter) {
    INJECT(_piggyBankSystem, _uiSystem, _currencyRewards, _qualitySeal, _videoService, _biGameEvents, _saveSystem);
}

void VideoEventsEmitter::OnVideoShownSuccess(const std::string& context) {
    CountVideo(context);
    if (_videoService->HasNoAdsActive()) {
        _biGameEvents->EnqueueRewardedNoAdsEvent({context});
    }
}

void VideoEventsEmitter::CountVideo(const std::string& context) {
    TryAddPiggyBankGems(context);
    _qualitySeal->OnVideoShownSuccess(context);
    // Saving comes last, so that it follows the changes made by the bank and the seal.
    _saveSystem->LocalSave();
}

void VideoEventsEmitter::TryAddPiggyBankGems(const std::string& context) {
    // The context must match an entry of the list exactly, capitals included.
    if (!_piggyBankSystem->IsBankActive() || !PiggyBankContexts.Contains(context)) {
        return;
    }
    _piggyBankSystem->AddIncome();
    // The income has been added by now. An open menu only holds back the reward display.
    if (_uiSystem->CurrentMenu()) {
        return;
    }
    if (const double gems = _piggyBankSystem->GetIncomeToAdd(); gems > 0) {
        _currencyRewards->ShowCurrencyReward(
            {.CurrencyType = PiggyBankGems, .Amount = gems, .Source = &_uiSystem->GetNode()});
    }
}

} // namespace game
