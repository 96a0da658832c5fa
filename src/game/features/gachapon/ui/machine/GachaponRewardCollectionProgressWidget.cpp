/*
 * Shows a collection's name and progress in one of two layouts. On refresh the widget picks the
 * state by whether the reward can be claimed, and both states share the same code to fill the
 * title, the count and the bar from the model.
 */
#include "game/features/gachapon/ui/machine/GachaponRewardCollectionProgressWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(GachaponRewardCollectionProgressBaseState::RarityColors) {
    FIELDS(rarity, backColor, topColor, patternColor);
}

DESCRIBE(GachaponRewardCollectionProgressBaseState) {
    FIELDS(_titleLabel, _progressLabel, _slider, _collectibleLabelColor);
    OPTIONAL_FIELDS(_rarityColors, _sliderBackImage, _sliderTopImage, _sliderPatternImage);
    PARTS(_pattern);
}

void GachaponRewardCollectionProgressBaseState::Refresh() {
    const int ready = _model->CurrentCollectiblesReady();
    const int total = _model->TotalCollectibles();
    // The colour goes into the translated text as a hex string, so the translation decides which
    // words it tints.
    _titleLabel->SetText(Localization::GetFormatted("UI_GACHAPON_REWARD_COLLECTION_TITLE", _model->CollectionName(),
                                                    _collectibleLabelColor.ToHex()));
    _progressLabel->SetText(Format("{0}/{1}", ready, total));
    // Converted before dividing, as whole numbers would give 0 until the collection is full: 3 of
    // 8 gives 0.375.
    _slider->SetValue(static_cast<float>(ready) / static_cast<float>(total));
    _pattern->Tick(0);
}

auto GachaponRewardCollectionProgressBaseState::FindRarityColors(const std::string& rarity) const
    -> const RarityColors& {
    // A rarity without a row gives a negative index, which is raised to 0 to select the first row.
    const int row = _rarityColors.FindIndex([&](const RarityColors& colors) { return colors.rarity == rarity; });
    return _rarityColors[std::max(row, 0)];
}

REGISTER(GachaponRewardCollectionInProgressState);
REGISTER(GachaponRewardCollectionCompletedState);
REGISTER(GachaponRewardCollectionProgressWidget);

void GachaponRewardCollectionProgressWidget::RefreshInternal() {
    using enum eGachaponRewardCollectionState;
    // Decided by the claim and not by the count, so the layout goes back to in progress once the
    // reward can no longer be claimed.
    SetState(_model->CanClaimReward() ? COMPLETED : IN_PROGRESS);
}

} // namespace game
