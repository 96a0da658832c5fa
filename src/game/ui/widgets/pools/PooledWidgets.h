#pragma once

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// Widgets that their owner borrows from the park's pool of scene objects, and gives back together.
template <class Widget>
class PooledWidgets {
public:
    /// The widget comes initialised and subscribed, as the last child of `parent`.
    template <class Kind = Widget>
    Kind& Take(SceneObjectPool& pool, const std::string& kind, Node& parent) {
        const Ref<Kind> widget = pool.Provide<Kind>(kind);
        Node& node = widget->GetNode();
        node.SetParent(parent, Keep::Local);
        node.SetLocalScale(Vec3(1));
        node.SetLocalPosition({});
        static_cast<BaseWidget&>(*widget).Initialize();
        widget->SubscribeToEvents();
        _pool = pool;
        _widgets.Add(widget);
        return *widget;
    }

    void ReturnAll() {
        for (const Ref<Widget>& widget : std::exchange(_widgets, {})) {
            if (widget && _pool) {
                widget->Dispose();
                _pool->unloadObject(widget->GetNode());
            }
        }
    }

    bool IsEmpty() const { return _widgets.IsEmpty(); }

    /// A copy, since a widget that is refreshed or ticked may have its owner give them all back.
    List<Ref<Widget>> All() const { return _widgets; }

private:
    Weak<SceneObjectPool> _pool;
    List<Ref<Widget>> _widgets;
};

} // namespace game
