#pragma once

#include "engine/tween/Tween.h"
#include "game/park/ui/vault/IGeneratorVaultBarWidgetModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class ParallaxEffect;
class UIVisibilityAnimationBase;

/// The bar over a ride that shows its vault filling, and what it will pay.
class GeneratorVaultBarWidget : public WidgetWithStates<IGeneratorVaultBarWidgetModel> {
public:
    static void Describe(Type<GeneratorVaultBarWidget>& type);

    void Show();
    void Hide();
    void HideInstantly();
    /// Pulses, when the manager has emptied the vault.
    void DoAutoCollectAnimation();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override { SetState(_model->State()); }
    void TickInternal(float deltaTime) override;

private:
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    Ref<Node> _autoCollectAnimation;
    Ref<ParallaxEffect> _autoCollectAnimationParallax;
    float _autoCollectAnimationDuration = 0.5f;

    bool _alreadyShown = false;
    Sequence _autoCollectSequence;
};

} // namespace game
