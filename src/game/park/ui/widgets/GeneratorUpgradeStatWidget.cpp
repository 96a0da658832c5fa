/*
 * Shows the gain of an upgrade and reports when its animation has ended. The pool initializes a
 * widget as it hands it out, the animator's reporters call the widget at the end, and the widget
 * passes that on to its listener. It does not return itself to the pool; Despawn must be called
 * for that.
 */
#include "game/park/ui/widgets/GeneratorUpgradeStatWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {
namespace {

constexpr int GainsMadeInAdvance = 5;

} // namespace

DESCRIBE(GeneratorUpgradeStatWidget) {
    FIELDS(_animator, _statImage, _statOutlineImage, _statValueLabel);
}

void GeneratorUpgradeStatWidget::InitializeInternal() {
    for (const Ref<FinishReporter>& reporter : _animator->GetBehaviours<FinishReporter>()) {
        // Without this the end of the animation would not reach OnAnimationFinished.
        reporter->listener = this;
    }
}

void GeneratorUpgradeStatWidget::RefreshInternal() {
    for (const Ref<Image>& image : {_statImage, _statOutlineImage}) {
        image->SetSprite(_model->StatIcon());
        image->SetColor(_model->StatColor());
    }
    _statValueLabel->SetText(_model->StatTextValue());
}

void GeneratorUpgradeStatWidget::OnAnimationFinished(Animator&, const AnimatorStateInfo&, int) {
    if (_listener) {
        _listener->OnGeneratorUpgradeStatAnimationFinished(*this);
    }
}

DESCRIBE(GeneratorUpgradeStatWidgetPool) {
    INJECT(_diContainer);
    FIELDS(_container);
    OPTIONAL_FIELDS(_template);
}

void GeneratorUpgradeStatWidgetPool::InitializeInternal() {
    if (_template) {
        _pool = New<Pool<GeneratorUpgradeStatWidget>>(*_template, *_container, GainsMadeInAdvance, _diContainer);
    }
}

void GeneratorUpgradeStatWidgetPool::DisposeInternal() {
    if (_pool) {
        std::exchange(_pool, nullptr)->Dispose();
    }
}

// Needs the pool from InitializeInternal, which exists only where _template is set.
Ref<GeneratorUpgradeStatWidget> GeneratorUpgradeStatWidgetPool::Spawn() {
    const Ref<GeneratorUpgradeStatWidget> widget = _pool->Spawn();
    widget->Initialize();
    return widget;
}

void GeneratorUpgradeStatWidgetPool::Despawn(GeneratorUpgradeStatWidget& widget) {
    // Disposed before it goes back, to pair with the Initialize in Spawn.
    widget.Dispose();
    _pool->Despawn(widget);
}

} // namespace game
