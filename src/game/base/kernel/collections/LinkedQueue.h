#pragma once

#include "game/Game.h"

#include <list>

namespace game {

/// A first-in first-out queue that can also give up an element from its middle.
template <class T>
class LinkedQueue {
public:
    int Count() const { return static_cast<int>(_elements.size()); }
    void Enqueue(T element) { _elements.push_back(std::move(element)); }

    /// Both throw when the queue is empty.
    const T& Peek() const {
        if (_elements.empty()) {
            throw Error("The queue is empty.");
        }
        return _elements.front();
    }
    T Dequeue() {
        T oldest = Peek();
        _elements.pop_front();
        return oldest;
    }

    /// Removes the first equal element. False when there is none.
    bool Remove(const T& element) {
        const auto found = std::find(_elements.begin(), _elements.end(), element);
        if (found == _elements.end()) {
            return false;
        }
        _elements.erase(found);
        return true;
    }
    void Clear() { _elements.clear(); }

private:
    std::list<T> _elements;
};

} // namespace game
