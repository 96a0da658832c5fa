/*
 * Draws a bonus into whichever images and labels the layout has, and tells the first pool which
 * template to use.
 */
#include "game/features/legendary_rides/ui/LegendaryRideBonusWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(LegendaryRideBonusWidget) {
    FIELDS(_sceneObjectType);
    // A layout may leave these out, so each is tested before use on refresh; the scene object type
    // is not optional.
    OPTIONAL_FIELDS(_bonusImage, _bonusValueLabel, _bonusDescLabel, _nameLabel, _valueImage);
}

void LegendaryRideBonusWidget::RefreshInternal() {
    if (_bonusImage) {
        _bonusImage->SetSprite(_model->BonusIcon());
    }
    if (_bonusValueLabel) {
        _bonusValueLabel->SetText(_model->BonusValue());
    }
    if (_valueImage) {
        _valueImage->SetSprite(_model->ValueIcon());
    }
    if (_bonusDescLabel) {
        _bonusDescLabel->SetText(_model->BonusDesc());
    }
    if (_nameLabel) {
        _nameLabel->SetText(_model->ScopeName());
    }
}

// Ignores the bonus and answers with the type of the first template, so all bonuses look the same.
// It needs at least one template, and that template must carry the bonus widget.
std::string LegendaryRideBonusWidgetPool::GetSceneObjectType(const Ref<ISpecialRideBonusUIModel>& bonus) const {
    return _templates.First()->GetComponent<LegendaryRideBonusWidget>()->SceneObjectType();
}

REGISTER(LegendaryRideBonusWidgetPool);
REGISTER(StatsLegendaryRideBonusWidgetPool);

} // namespace game
