/*
 * Fills one row of a pack's rarity list from its model. RefreshInternal pulls each value through
 * the IRarityProbabilityUIModel interface, so the widget knows nothing of the settings behind it.
 */
#include "game/features/managers/ui/packs/RarityProbabilityWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

Ref<Sprite> RarityProbabilityUIModel::RarityIcon() const {
    return _raritySettings->FragmentIconBig;
}

DESCRIBE(RarityProbabilityWidget) {
    FIELDS(_probabilityLabel, _nameLabel, _nameUnderline, _rarityIcon);
}

void RarityProbabilityWidget::RefreshInternal() {
    _nameLabel->SetText(_model->RarityName());
    _nameLabel->SetColor(_model->RarityColor());
    // The underline takes the same colour as the name, so both must change together.
    _nameUnderline->SetColor(_model->RarityColor());
    _probabilityLabel->SetText(NumberUtils::ToReadableValue(_model->Probability()));
    _rarityIcon->SetSprite(_model->RarityIcon());
}

REGISTER(RarityProbabilityWidgetsPool);

} // namespace game
