/*
 * Measures a ride's way through its tier and draws it as a bar. The model counts the fill from the
 * tier's first level, while the label writes absolute levels, so the widget keeps a second view of
 * the same model for the label. Data has to be set before a refresh, since RefreshLabel reads that
 * view.
 */
#include "game/park/ui/ride/RideProgressBarWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/ui/ride/IRideUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

constexpr float FillSeconds = 0.1f;

} // namespace

DESCRIBE(RideProgressBarUIModel) {
    INJECT(_rideUIService);
}

RideProgressBarUIModel::RideProgressBarUIModel(const Ref<GeneratorModelBase>& generatorModel)
    : _generatorModel(generatorModel) {}

int RideProgressBarUIModel::CurrentLevel() const {
    return _generatorModel->Level();
}

int RideProgressBarUIModel::TargetLevel() const {
    // Three sources in falling order: the reachable target, the start of the next tier, and the
    // ride's last level when there is no next tier.
    if (const int level = _rideUIService->GetTierTargetData(_generatorModel).EffectiveTargetLevel; level >= 0) {
        return level;
    }
    const int nextTier = _generatorModel->LevelForNextTier();
    return nextTier >= 0 ? nextTier : _generatorModel->MaxLevel();
}

double RideProgressBarUIModel::CurrentAmount() const {
    // A tier from 25 with a target of 39 gives 7 of 14 at level 32, half a bar; a ride that can't
    // level up gets the maximum and so a full one.
    return _generatorModel->CanLevelUp() ? CurrentLevel() - _generatorModel->LevelForCurrentTier() : MaxAmount();
}

/// At least 1, so that a last tier which begins at the last level shows a full bar.
double RideProgressBarUIModel::MaxAmount() const {
    return std::max(TargetLevel() - _generatorModel->LevelForCurrentTier(), 1);
}

NumberToText RideProgressBarUIModel::NumberToTextMethod() const {
    return [](double level) { return NumberUtils::ToReadableLevel(level); };
}

DESCRIBE(RideProgressBarWidget) {
    FIELDS(_maxTag);
}

void RideProgressBarWidget::SetDataInternal(const Ref<IProgressBarLabelModel>& model) {
    _rideProgressBarModel = model.As<IRideProgressBarModel>();
}

void RideProgressBarWidget::Refresh(bool isMaxReached, bool instantly) {
    SetShowMaxValue(!isMaxReached);
    _maxTag->SetActive(isMaxReached);
    if (instantly) {
        // The two-argument Refresh hides the inherited name, hence the qualified call. This path
        // skips the effect and the animation.
        ModelWidget::Refresh();
        return;
    }
    PlayFX();
    RefreshAnimated(FillSeconds);
}

void RideProgressBarWidget::RefreshLabel(double, double) {
    GalvoreProgressBarWidget::RefreshLabel(_rideProgressBarModel->CurrentLevel(), _rideProgressBarModel->TargetLevel());
}

} // namespace game
