#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Animator;
class Label;
} // namespace engine

namespace game {

class UIVisibilityAnimationBase;

/// The sum of the points that land in quick succession. Its clip ends the run by calling `OnAnimationEnd`.
class WeekdayComboTotalAmountWidget : public BaseWidget {
public:
    static void Describe(Type<WeekdayComboTotalAmountWidget>& type);

    void AddAmount(int amount);
    int AccumulatedAmount() const { return _accumulatedAmount; }
    void OnAnimationEnd();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    Ref<Label> _amountLabel;
    Ref<Animator> _animator;
    bool _isVisible = false;
    int _accumulatedAmount = 0;
};

} // namespace game
