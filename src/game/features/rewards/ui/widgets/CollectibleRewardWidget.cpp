/*
 * Shows a collectible with the progress bar of its collection, first as it stood before the
 * reward. The animation then steps through the model's list of bar states, one after the other,
 * and each step fills the bar for the same time. Refresh has to come first, since it sets the
 * state from which the first fill starts.
 */
#include "game/features/rewards/ui/widgets/CollectibleRewardWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

DESCRIBE(CollectibleRewardWidget) {
    FIELDS(_newTab, _collectionNameLabel, _progressBarFillDuration);
    PARTS(_figureWidget, _progressBarWidget, _progressBarPattern);
}

void CollectibleRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    const auto collectible = _model.Cast<ICollectibleRewardUIModel>();
    _figureWidget->SetData(collectible->FigureModel());
    _newTab->SetActive(collectible->IsNew());
    _collectionNameLabel->SetText(collectible->CollectionName());
    _progressBarWidget->SetData(collectible->ProgressBarStartingModel());
    _progressBarWidget->Refresh();
}

Sequence CollectibleRewardWidget::PlayRewardAnimation() {
    const Sequence sequence = NewSequence().SetLink(*this);
    for (const auto& progress : _model.Cast<ICollectibleRewardUIModel>()->ProgressBarLevelingModels()) {
        // The callback runs after the loop has moved on, so it keeps its own copy of the progress
        // reference.
        sequence.AppendCallback({this, [this, progress] { FillBarTo(progress); }});
        // The callback returns at once while the bar is still filling, so this wait keeps the next
        // step from cutting in. Three states at 0.2 seconds take 0.6 seconds; an empty list gives
        // an empty sequence.
        sequence.AppendInterval(_progressBarFillDuration);
    }
    return sequence;
}

void CollectibleRewardWidget::FillBarTo(const Ref<IProgressBarLabelModel>& progress) {
    _progressBarWidget->SetData(progress);
    _progressBarWidget->RefreshAnimated(_progressBarFillDuration);
}

} // namespace game
