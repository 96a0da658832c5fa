/*
 * Fills a popup with a prize's title and description and places it with its arrow at the given
 * point. The model wraps a prize and builds both texts when asked, and a refresh copies them into
 * the labels. Placing settles the arrow's side and the pivot before the base class moves the
 * popup.
 */
#include "game/features/rotating_events/ui/ranking/PrizeInfoPopupWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/Tools.h"
#include "game/features/prizes/PrizeData.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

REGISTER(PrizeInfoPopupWidgetUIModel);

PrizeInfoPopupWidgetUIModel::PrizeInfoPopupWidgetUIModel(const Ref<IPrizeUIModel>& reward) : _reward(reward) {}

std::string PrizeInfoPopupWidgetUIModel::Title() const {
    return _reward->Name();
}

std::string PrizeInfoPopupWidgetUIModel::Info() const {
    // Both sentences get the same arguments in the same order, colour as hex, amount, name, so a
    // new key here must accept all three.
    const char* key = _reward->Type() == ePrizeType::SELECTABLE ? "UI_ROTATING_EVENT_RANKING_SELECTABLE_REWARD_DESC"
                                                                : "UI_ROTATING_EVENT_RANKING_REWARD_DESC";
    return Format(Localization::Get(key), Tools::ColorToHex(_reward->Color()), _reward->Amount(), _reward->Name());
}

DESCRIBE(PrizeInfoPopupWidget) {
    FIELDS(_titleLabel, _infoLabel, _arrow, _arrowOffsetFromBorder);
}

void PrizeInfoPopupWidget::SetPosition(Vec3 position, std::optional<Vec2> screenOffsetPos) {
    // The parent's position serves as the middle. A point to its right puts the arrow at the
    // popup's right border, so the body extends to the left.
    const bool isOnTheRight = position.x > GetNode().Parent()->Position().x;
    const float side = isOnTheRight ? 1 : 0;
    UIRectUtils::SetAnchors(*_arrow, side, 0, side, 0);
    // The offset counts inwards from the chosen border: 135 becomes -135 at the right one. The
    // height stays as it was.
    _arrow->SetAnchoredPosition(
        {isOnTheRight ? -_arrowOffsetFromBorder : _arrowOffsetFromBorder, _arrow->AnchoredPosition().y});
    // Has to follow the arrow's move, as the pivot is taken from where the arrow now is.
    UIRectUtils::SetPivotToPoint(*GetComponent<RectTransform>(), *_arrow);
    InfoPopup::SetPosition(position, screenOffsetPos);
}

void PrizeInfoPopupWidget::RefreshInternal() {
    _titleLabel->SetText(_model->Title());
    _infoLabel->SetText(_model->Info());
}

} // namespace game
