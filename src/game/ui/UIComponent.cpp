/*
 * Drives a component's widgets from a list built out of its type description. InitializeParts
 * rebuilds that list, and the subscribing, ticking and disposing calls then walk it. A flag
 * remembers whether the parts are subscribed, for widgets added later.
 */
#include "game/ui/UIComponent.h"

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {
namespace {

// Recurses through nested sequences, so a list of lists ends up flat and in order; empty
// references are skipped.
void CollectWidgets(const ValueType& type, const void* value, List<Ref<BaseWidget>>& widgets) {
    if (type.IsSequence()) {
        for (int index = 0; index < type.count(value); ++index) {
            CollectWidgets(*type.element, type.at(value, index), widgets);
        }
    } else if (const Ref<Object> part = type.GetReference(value)) {
        widgets.Add(part.Cast<BaseWidget>());
    }
}

} // namespace

void UIComponent::FindParts() {
    _parts.Clear();
    for (const Field& field : TypeInfo::Of(*this).fields) {
        if (field.isPart) {
            CollectWidgets(*field.type, field.In(AddressOf(*this)), _parts);
        }
    }
}

void UIComponent::AddPart(BaseWidget& part) {
    _parts.Add(part);
    part.Initialize();
    // A part added after SubscribeParts has missed its loop and catches up here; one added before
    // is left to that loop.
    if (_arePartsSubscribed) {
        part.SubscribeToEvents();
    }
}

void UIComponent::InitializeParts() {
    FindParts();
    for (const Ref<BaseWidget>& part : _parts) {
        part->Initialize();
    }
}

void UIComponent::DisposeParts() {
    for (const Ref<BaseWidget>& part : _parts) {
        if (part) {
            part->Dispose();
        }
    }
}

void UIComponent::SubscribeParts() {
    _arePartsSubscribed = true;
    for (const Ref<BaseWidget>& part : _parts) {
        part->SubscribeToEvents();
    }
}

void UIComponent::UnSubscribeParts() {
    _arePartsSubscribed = false;
    // The field is emptied before the owner is retired, so the next Listen makes a fresh owner
    // instead of binding to the ended one.
    if (const Ref<Object> owner = std::exchange(_subscriptionsOwner, nullptr)) {
        Retire(*owner);
    }
    for (const Ref<BaseWidget>& part : _parts) {
        if (part) {
            part->UnSubscribeToEvents();
        }
    }
}

void UIComponent::TickParts(float deltaTime) {
    // By index, since a part's tick may have its owner initialised again.
    for (int index = 0; index < _parts.Count(); ++index) {
        _parts[index]->Tick(deltaTime);
    }
}

Object& UIComponent::SubscriptionsOwner() {
    if (!_subscriptionsOwner) {
        _subscriptionsOwner = New<Object>();
    }
    return *_subscriptionsOwner;
}

} // namespace game
