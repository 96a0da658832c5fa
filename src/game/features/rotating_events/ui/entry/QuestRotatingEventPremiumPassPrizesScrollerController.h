#pragma once

#include "game/features/prizes/ui/PrizeWidget.h"
#include "game/ui/widgets/lists/CellViewWidget.h"
#include "game/ui/widgets/lists/WidgetScrollerController.h"

namespace engine {
class CanvasGroup;
} // namespace engine

namespace game {

/// A prize of the ring. It glides to each look that it is given.
class PremiumPassPrizeCellView : public CellViewWidget<PrizeWidget> {
public:
    static void Describe(Type<PremiumPassPrizeCellView>& type);

    void SetAlpha(float alpha);
    void SetScale(float scale);

private:
    Ref<CanvasGroup> _canvasGroup;
    float _alpha = 1;
    float _scale = 1;
};

/// The pass's prizes in a ring: the one in the middle stands out, and those at the edges fade.
class QuestRotatingEventPremiumPassPrizesScrollerController : public WidgetScrollerController {
public:
    static void Describe(Type<QuestRotatingEventPremiumPassPrizesScrollerController>& type);

    void SetData(const List<Ref<IPrizeUIModel>>& prizes);

    int GetNumberOfCells(RecycledScroller& scroller) override { return _prizeModels.Count(); }

protected:
    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override;
    void Fill(ScrollerCellView& cell, int dataIndex) override;
    void TickInternal(float deltaTime) override;

private:
    Ref<PremiumPassPrizeCellView> _premiumPassPrizeCellViewTemplate;
    List<Ref<IPrizeUIModel>> _prizeModels;
};

} // namespace game
