#include "game/features/rotating_events/ui/entry/QuestRotatingEventPremiumPassPrizesScrollerController.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"

namespace game {
namespace {

constexpr float MiddleScale = 1.3f;
constexpr float EdgeAlpha = 0.3f;
constexpr float GlideSeconds = 0.3f;

} // namespace

DESCRIBE(PremiumPassPrizeCellView) {
    FIELDS(_canvasGroup);
}

void PremiumPassPrizeCellView::SetAlpha(float alpha) {
    if (std::exchange(_alpha, alpha) != alpha) {
        Tweens::Kill(*_canvasGroup);
        Tweens::Fade(*_canvasGroup, alpha, GlideSeconds);
    }
}

void PremiumPassPrizeCellView::SetScale(float scale) {
    if (std::exchange(_scale, scale) != scale) {
        Tweens::Kill(Widget()->GetNode());
        Tweens::Scale(Widget()->GetNode(), scale, GlideSeconds);
    }
}

DESCRIBE(QuestRotatingEventPremiumPassPrizesScrollerController) {
    FIELDS(_premiumPassPrizeCellViewTemplate);
}

void QuestRotatingEventPremiumPassPrizesScrollerController::SetData(const List<Ref<IPrizeUIModel>>& prizes) {
    _prizeModels = prizes;
    ReloadFromStart();
}

Ref<ScrollerCellView> QuestRotatingEventPremiumPassPrizesScrollerController::TemplateOf(int dataIndex) const {
    return _premiumPassPrizeCellViewTemplate;
}

void QuestRotatingEventPremiumPassPrizesScrollerController::Fill(ScrollerCellView& cell, int dataIndex) {
    ShowModel(*static_cast<PremiumPassPrizeCellView&>(cell).Widget(), _prizeModels[dataIndex]);
}

void QuestRotatingEventPremiumPassPrizesScrollerController::TickInternal(float deltaTime) {
    const List<Ref<ScrollerCellView>>& cells = Scroller().ActiveCellViews();
    const int last = cells.Count() - 1;
    for (int index = 0; index <= last; ++index) {
        auto& cell = static_cast<PremiumPassPrizeCellView&>(*cells[index]);
        cell.SetAlpha(index == 0 || index == last ? EdgeAlpha : 1);
        cell.SetScale(index == last / 2 ? MiddleScale : 1);
    }
}

} // namespace game
