/*
 * Declares a widget that shows a gain until its animation ends, and the pool that lends such
 * widgets out. The end travels from the animator through OnAnimationFinished to the listener,
 * which learns which widget is done.
 */
#pragma once

#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/Pool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GeneratorUpgradeStatWidget;

class IGeneratorUpgradeWidgetStatEventsListener : public virtual Object {
public:
    // The widget comes along because several gains may be in the air at once, and Despawn needs to
    // know which one to take back.
    virtual void OnGeneratorUpgradeStatAnimationFinished(GeneratorUpgradeStatWidget& widget) = 0;
};

/// The gain of an upgrade, floating away.
class GeneratorUpgradeStatWidget
    : public BaseWidgetOf<IGeneratorUpgradeStatWidgetUIModel, IGeneratorUpgradeWidgetStatEventsListener>,
      public IAnimationFinishListener {
public:
    static void Describe(Type<GeneratorUpgradeStatWidget>& type);

    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    Ref<Animator> _animator;
    Ref<Image> _statImage;
    Ref<Image> _statOutlineImage;
    Ref<Label> _statValueLabel;
};

/// Hands out gains one at a time, since each ends by itself.
class GeneratorUpgradeStatWidgetPool : public BaseWidget {
public:
    static void Describe(Type<GeneratorUpgradeStatWidgetPool>& type);

    Ref<GeneratorUpgradeStatWidget> Spawn();
    void Despawn(GeneratorUpgradeStatWidget& widget);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    // Passed on to the pool, and not to be confused with _container, which is a node of the scene.
    Inject<Container> _diContainer;
    // Optional; without it no pool is made and Spawn must not be called.
    Ref<Node> _template;
    Ref<Node> _container;
    Ref<Pool<GeneratorUpgradeStatWidget>> _pool;
};

} // namespace game
