/*
 * Feeds a token entity's amounts to a labelled progress bar and switches that bar to its maxed
 * look. The amounts are read from the entity on each call, whereas the widget is told by its
 * caller whether it is maxed.
 */
#include "game/features/legendary_rides/ui/TokensProgressBarWidget.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

TokensProgressBarUIModel::TokensProgressBarUIModel(const Ref<ITokenEntityController>& controller)
    : _tokenEntity(controller) {}

double TokensProgressBarUIModel::CurrentAmount() const {
    return _tokenEntity->Model()->Tokens();
}

double TokensProgressBarUIModel::MaxAmount() const {
    const ITokenEntityStaticModel& levels = *_tokenEntity->Model()->StaticModel();
    // Entry n is what it takes to leave level n. With a maximum level of 5, an entity at level 5
    // therefore uses entry 4.
    return ArrayUtils::SafeGet(levels.LevelUpTokens(), std::min(_tokenEntity->Model()->Level(), levels.MaxLevel() - 1));
}

NumberToText TokensProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValueNoDecimals;
}

bool TokensProgressBarUIModel::IsMaxed() const {
    return _tokenEntity->Model()->IsAtMaxLevel();
}

DESCRIBE(TokensProgressBarWidget) {
    FIELDS(_progress, _max);
}

void TokensProgressBarWidget::SetAsMaxed(bool isMaxed) {
    if (isMaxed) {
        SetAsMaxReached();
    }
    // Both nodes are set either way, so a bar that was maxed can return to plain progress.
    _progress->SetActive(!isMaxed);
    _max->SetActive(isMaxed);
}

} // namespace game
