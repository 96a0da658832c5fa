/*
 * Feeds the widget lists with copies of templates, through three sources that differ in how a
 * template is chosen: a single one, one by type, or each in turn. A list calls `OpenStock` when it
 * is initialised, takes and returns widgets while it lives, and calls `CloseStock` when it is
 * disposed, after its widgets have gone back.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/ui/widgets/pools/AlternateTemplateBatchedWidgetsPool.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

namespace {

Ref<Component> MovedLast(const Ref<Component>& widget) {
    if (widget) {
        widget->GetNode().SetAsLastSibling();
    }
    return widget;
}

} // namespace

DESCRIBE(WidgetSource) {
    INJECT(_diContainer);
    OPTIONAL_FIELDS(_container, _initialSize);
}

void WidgetSource::PlaceLast(Component& widget) const {
    // Models A, B followed by B, A move B last and then A, so that kept widgets end up in the new
    // order.
    widget.GetNode().SetAsLastSibling();
}

void WidgetSource::ReportMissingModels() const {
    Debug::LogError("#BATCHED WIDGETS POOL# Can't spawn widgets, models list is null!");
}

DESCRIBE(SingleTemplateSource) {
    FIELDS(_template);
}

void SingleTemplateSource::OpenStock(ElementFinder find) {
    _pool = New<ElementPool>(*_template, *_container, _initialSize, _diContainer, find);
}

void SingleTemplateSource::CloseStock() {
    if (_pool) {
        _pool->Dispose();
    }
}

void SingleTemplateSource::ReturnToStock(const Ref<Component>& widget) {
    _pool->Despawn(widget);
}

Ref<Component> SingleTemplateSource::TakeLast() {
    return MovedLast(_pool->Spawn());
}

DESCRIBE(MultiTypeSource) {
    FIELDS(_templates);
}

void MultiTypeSource::OpenStock(ElementFinder find) {
    Map<std::string, Ref<Node>> registry;
    for (const Ref<Node>& original : _templates) {
        // Every template needs an element that is an `IMultiTypePoolElement`, since the result is
        // used unchecked.
        registry.Set(find(*original).Cast<IMultiTypePoolElement>()->SceneObjectType(), original);
    }
    _pool = New<MultiTypeElementPool>(std::move(registry), *_container, _diContainer, find);
}

void MultiTypeSource::CloseStock() {
    if (_pool) {
        _pool->Dispose();
    }
}

void MultiTypeSource::ReturnToStock(const Ref<Component>& widget) {
    _pool->Despawn(widget);
}

void MultiTypeSource::ReportMissingModels() const {
    Log::Error("#WIDGET POOL# Can't spawn widgets, models list is null!");
}

Ref<Component> MultiTypeSource::TakeLast(const std::string& sceneObjectType) {
    return MovedLast(_pool->Spawn(sceneObjectType));
}

DESCRIBE(AlternatingSource) {
    FIELDS(_templates);
}

void AlternatingSource::OpenStock(ElementFinder find) {
    // The strays go before any pool exists, so no widget of these pools can be among them.
    ElementStock::DestroyStrays(*_container, find, _templates);
    _pools = _templates.Select([&](const Ref<Node>& original) {
        return New<ElementPool>(*original, *_container, 0, _diContainer, find, _templates);
    });
    _currentPoolIndex = 0;
}

void AlternatingSource::CloseStock() {
    for (const Ref<ElementPool>& pool : std::exchange(_pools, {})) {
        pool->Dispose();
    }
}

void AlternatingSource::ReturnToStock(const Ref<Component>& widget) {
    // No record is kept of which pool a widget came from, so it is offered to each.
    for (const Ref<ElementPool>& pool : _pools) {
        pool->Despawn(widget);
    }
}

Ref<Component> AlternatingSource::TakeNext() {
    const Ref<ElementPool> pool = _pools[_currentPoolIndex];
    // With two templates the index runs 0, 1, 0, 1; at least one template is needed.
    _currentPoolIndex = (_currentPoolIndex + 1) % _pools.Count();
    return pool->Spawn();
}

} // namespace game
