#include "game/features/prizes/ui/PrizeWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(PrizeWidget) {
    FIELDS(_prizeType);
    OPTIONAL_FIELDS(_prizeImage, _prizeAmountLabel);
}

REGISTER(PrizeWidgetPool);

void PrizeWidget::RefreshInternal() {
    RefreshRewardIcon();
    RefreshPrizeAmount();
}

void PrizeWidget::RefreshRewardIcon() {
    if (_prizeImage) {
        _prizeImage->SetSprite(_model->Icon());
    }
}

void PrizeWidget::RefreshPrizeAmount() {
    if (_prizeAmountLabel) {
        _prizeAmountLabel->SetText(_model->Description());
        _prizeAmountLabel->SetColor(_model->Color());
    }
}

std::string PrizeWidgetPool::GetSceneObjectType(const Ref<IPrizeUIModel>& prize) const {
    const std::string kind = EnumName(prize->Type());
    const bool hasTemplate = _templates.Any(
        [&](const Ref<Node>& original) { return original->GetComponent<PrizeWidget>()->SceneObjectType() == kind; });
    return hasTemplate ? kind : EnumName(ePrizeType::UNKOWN);
}

} // namespace game
