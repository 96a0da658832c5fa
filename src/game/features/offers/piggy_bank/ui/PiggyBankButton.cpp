/*
 * Shows the piggy bank's progress and remaining time on a button. RefreshData does the timer
 * first, which brings the bank up to date, and then reads the amounts for the slider, so a reset
 * that is due appears in both.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankButton.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(PiggyBankButton) {
    INJECT(_bankSystem, _colorLibrary, _resourcesCacheService);
    FIELDS(_progressionSlider, _progressionFillImage, _progressionLabel, _timeLeftArea, _timeLeftLabel);
}

void PiggyBankButton::RefreshData() {
    RefreshTimer();
    RefreshSlider();
}

void PiggyBankButton::RefreshTimer() {
    _bankSystem->CheckBankState();
    const int secondsLeft = _bankSystem->GetBankRemainingTime();
    _timeLeftLabel->SetText(ToCountdown(secondsLeft));
    // The time is 0 while the bank fills or rests, and the area is hidden then.
    _timeLeftArea->SetActive(secondsLeft > 0);
}

void PiggyBankButton::RefreshSlider() {
    const int max = _bankSystem->Model()->MaxAmountWithExtra();
    const int accumulated = _bankSystem->Model()->AccumulatedAmount();
    _progressionSlider->SetMaxValue(static_cast<float>(max));
    _progressionSlider->SetValue(static_cast<float>(accumulated));
    _progressionFillImage->SetColor(
        _colorLibrary->GetAssociatedColor(_bankSystem->CanBeClaimed() ? ENABLE_COLOR_KEY : DISABLED_COLOR_KEY));

    // The slider takes the whole amount, but the label leaves out what the cache holds under this
    // key: 500 gathered with 40 cached shows 460 of 500, and the full text appears once nothing is
    // held back.
    const int landed = accumulated - ToInt(_resourcesCacheService->GetCachedAmount("piggy_bank_gems"));
    _progressionLabel->SetText(landed < max
                                   ? NumberUtils::ToReadableValue(landed) + "/" + NumberUtils::ToReadableValue(max)
                                   : Localization::Get(FULL_KEY));
}

} // namespace game
