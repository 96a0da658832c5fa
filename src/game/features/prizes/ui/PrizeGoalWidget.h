#pragma once

#include "game/features/prizes/ui/PrizeGoalWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/ElementPool.h"

namespace game {

class UIVisibilityAnimationBase;

class IPrizeGoalWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimPrizeButtonClicked(const std::string& prizeId) = 0;
};

/// A prize on a track: locked, claimable or claimed.
class PrizeGoalWidget : public WidgetWithStates<IPrizeGoalWidgetUIModel, IPrizeGoalWidgetEventsListener>,
                        public IMultiTypePoolElement {
public:
    static void Describe(Type<PrizeGoalWidget>& type);

    std::string SceneObjectType() const override { return EnumName(_prizeType); }
    const Ref<UIVisibilityAnimationBase>& VisibilityAnimation() const { return _visibilityAnimation; }
    /// For a tutorial to point at. The name lasts until the widget goes back to its pool.
    void SetClaimButtonName(const std::string& name);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SetListenerInternal(const Ref<IPrizeGoalWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }

private:
    ePrizeType _prizeType = ePrizeType::UNKOWN;
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
};

} // namespace game
