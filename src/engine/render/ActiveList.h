#pragma once

#include "engine/core/Engine.h"
#include "engine/core/Object.h"

namespace engine {

/// The components of one class that are active and enabled in this run. Each adds itself in its `OnCreate`.
template <class T>
class ActiveList {
public:
    static void Add(T& component) {
        ActiveList& list = PerRun<ActiveList>();
        if (list._known.size() >= list._sweepAtSize) {
            list.Sweep();
        }
        list._known.push_back(component);
    }

    /// In the order in which they were created. The pointers are good until the end of the frame.
    static std::vector<T*> All() {
        std::vector<T*> active;
        for (const Weak<T>& component : PerRun<ActiveList>()._known) {
            if (component && component->IsActiveAndEnabled()) {
                active.push_back(component.Get());
            }
        }
        return active;
    }

private:
    void Sweep() {
        std::erase_if(_known, [](const Weak<T>& component) { return !component; });
        _sweepAtSize = 2 * _known.size() + 16;
    }

    std::vector<Weak<T>> _known;
    size_t _sweepAtSize = 0;
};

} // namespace engine
