#pragma once

#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Animator;
class Label;
} // namespace engine

namespace game {

class UIVisibilityAnimationBase;

/// One batch of points that rises from the card. Its clip ends by calling `OnAnimationEnd`.
class WeekdayComboNewAmountWidget : public BaseWidgetOf<bool> {
public:
    static void Describe(Type<WeekdayComboNewAmountWidget>& type);

    void ShowAmount(int amount, const Action<>& onEnd);
    /// Hurries to its end.
    void ForceFinish();
    void OnAnimationEnd();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    float _forcedSpeedMultiplier = 3;
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    Ref<Label> _amountLabel;
    Ref<Animator> _animator;
    Action<> _onEnd;
};

class WeekdayComboNewAmountWidgetsPool : public WidgetPool<WeekdayComboNewAmountWidget, bool> {};

/// Pops up each batch of points that lands on the card. When they crowd, the latest makes way.
class WeekdayComboWidget : public BaseWidget {
public:
    static void Describe(Type<WeekdayComboWidget>& type);

    void AddAmount(int amount);

protected:
    void InitializeInternal() override { _shownTexts.Clear(); }

private:
    int _maxTextsAmount = 3;
    Ref<WeekdayComboNewAmountWidgetsPool> _textsPool;
    List<Ref<WeekdayComboNewAmountWidget>> _shownTexts; ///< Oldest first, without those that were hurried.
};

} // namespace game
