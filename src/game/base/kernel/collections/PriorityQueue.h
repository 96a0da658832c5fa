#pragma once

#include "game/base/kernel/collections/CollectionErrors.h"

namespace game {

/// A heap whose order the caller chooses. Which of two equal elements comes out first is fixed, and menus rely on it.
template <class T>
class PriorityQueue {
public:
    /// Negative when the first element comes out before the second.
    using Comparison = std::function<int(const T&, const T&)>;

    explicit PriorityQueue(Comparison comparison) : compareFunction(std::move(comparison)) {}

    int Length() const { return queue.Count(); }
    bool IsEmpty() const { return queue.IsEmpty(); }

    PriorityQueue& Enqueue(T value) {
        queue.Add(std::move(value));
        Rise(Length() - 1);
        return *this;
    }
    PriorityQueue& EnqueueArray(const List<T>& values) {
        for (const T& value : values) {
            Enqueue(value);
        }
        return *this;
    }

    /// Throws when the queue is empty.
    const T& Peek() const { return queue.First(); }

    /// An empty queue gives a default value.
    T Dequeue() {
        if (IsEmpty()) {
            return T();
        }
        std::swap(queue.First(), queue.Last());
        T first = queue.TakeLast();
        Sink(0);
        return first;
    }

    PriorityQueue Clone() const { return *this; }

    /// In the order in which they would come out.
    List<T> ToArray() const {
        List<T> ordered;
        for (PriorityQueue rest = Clone(); !rest.IsEmpty();) {
            ordered.Add(rest.Dequeue());
        }
        return ordered;
    }
    std::string ToString() const { return "[" + Join(ToArray().Select(&ElementText<T>), ",") + "]"; }

    void Clear() { queue.Clear(); }
    void Dispose() { queue = {}; }

private:
    bool Precedes(int slot, int other) const { return compareFunction(queue[slot], queue[other]) < 0; }

    void Rise(int slot) {
        while (slot > 0 && Precedes(slot, (slot - 1) / 2)) {
            std::swap(queue[slot], queue[(slot - 1) / 2]);
            slot = (slot - 1) / 2;
        }
    }

    void Sink(int slot) {
        for (int child = 2 * slot + 1; child < Length(); child = 2 * slot + 1) {
            if (child + 1 < Length() && Precedes(child + 1, child)) {
                ++child;
            }
            if (!Precedes(child, slot)) {
                return;
            }
            std::swap(queue[slot], queue[child]);
            slot = child;
        }
    }

    Comparison compareFunction;
    List<T> queue;
};

} // namespace game
