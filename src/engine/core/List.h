#pragma once

#include <algorithm>
#include <cstddef>
#include <deque>
#include <functional>
#include <initializer_list>
#include <iterator>
#include <type_traits>
#include <utility>
#include <vector>

namespace engine {

[[noreturn]] void ThrowOutOfRange(std::ptrdiff_t index, size_t count);
[[noreturn]] void ThrowChangedUnderLoop();

/// Two positions in a list whose items change places.
struct Swap {
    int a;
    int b;
};

/// What sorts a list of `count` items. It is found by their positions, so that sorting is not compiled for every class.
std::vector<Swap> SwapsToSort(int count, const std::function<bool(int a, int b)>& isLess);

/// A position in a list by index, so that a list which changes under a loop throws instead of corrupting memory.
template <class Owner, class Item>
class ListIterator {
public:
    using iterator_category = std::random_access_iterator_tag;
    using value_type = std::remove_const_t<Item>;
    using difference_type = std::ptrdiff_t;
    using pointer = Item*;
    using reference = Item&;

    ListIterator() = default;
    ListIterator(Owner* list, difference_type index) : _list(list), _index(index), _count(list->Count()) {}

    Item& operator*() const { return (*_list)[_index]; }
    Item* operator->() const { return &**this; }
    Item& operator[](difference_type offset) const { return (*_list)[_index + offset]; }

    ListIterator& operator+=(difference_type offset) {
        _index += offset;
        return *this;
    }
    ListIterator& operator-=(difference_type offset) { return *this += -offset; }
    ListIterator& operator++() {
        if (_list->Count() != _count) [[unlikely]] {
            ThrowChangedUnderLoop();
        }
        return *this += 1;
    }
    ListIterator& operator--() { return *this -= 1; }
    ListIterator operator++(int) { return {_list, _index++}; }
    ListIterator operator--(int) { return {_list, _index--}; }
    ListIterator operator+(difference_type offset) const { return {_list, _index + offset}; }
    ListIterator operator-(difference_type offset) const { return {_list, _index - offset}; }
    friend ListIterator operator+(difference_type offset, ListIterator at) { return at + offset; }
    difference_type operator-(const ListIterator& other) const { return _index - other._index; }
    bool operator==(const ListIterator& other) const { return _index == other._index; }
    auto operator<=>(const ListIterator& other) const { return _index <=> other._index; }

private:
    Owner* _list = nullptr;
    difference_type _index = 0;
    int _count = 0;
};

/// A sequence whose every access is checked. It is a value: share one by sharing the object that holds it.
///
/// A loop whose body may add or remove items (through a callback, say) must walk a copy:
/// `for (const auto& item : List(_items))`. Otherwise it throws at its next step. That is all the protection: the item
/// in hand may dangle until then, as may any `T&` across an `Add`, and a change that keeps the count goes unnoticed.
template <class T>
class List {
public:
    using value_type = T;
    using iterator = ListIterator<List, T>;
    using const_iterator = ListIterator<const List, const T>;

    List() = default;
    List(std::initializer_list<T> items) : _items(items) {}

    int Count() const { return static_cast<int>(_items.size()); }
    bool IsEmpty() const { return _items.empty(); }
    bool HasIndex(std::ptrdiff_t index) const { return static_cast<size_t>(index) < _items.size(); }

    T& operator[](std::ptrdiff_t index) { return _items[Checked(index)]; }
    const T& operator[](std::ptrdiff_t index) const { return _items[Checked(index)]; }
    T& First() { return (*this)[0]; }
    const T& First() const { return (*this)[0]; }
    T& Last() { return (*this)[Count() - 1]; }
    const T& Last() const { return (*this)[Count() - 1]; }

    T& Add(T item) { return _items.emplace_back(std::move(item)); }
    template <class Range>
    void AddRange(const Range& items) {
        for (const auto& item : items) {
            Add(item);
        }
    }
    void Insert(int index, T item) {
        _items.insert(index == Count() ? _items.end() : _items.begin() + Checked(index), std::move(item));
    }
    void Resize(int count, const T& filler = T()) { _items.resize(std::max(count, 0), filler); }

    void Clear() { _items.clear(); }
    void RemoveAt(int index) { _items.erase(_items.begin() + Checked(index)); }

    /// Removes an item and hands it over: `TakeAt(0)` serves a queue, `TakeLast()` a stack.
    T TakeAt(int index) {
        T item = std::move((*this)[index]);
        RemoveAt(index);
        return item;
    }
    T TakeLast() { return TakeAt(Count() - 1); }

    /// Removes the first equal item. False when there is none.
    template <class U = T>
    bool Remove(const U& item) {
        const int index = IndexOf(item);
        if (index >= 0) {
            RemoveAt(index);
        }
        return index >= 0;
    }
    template <class Predicate>
    int RemoveAll(Predicate matches) {
        return static_cast<int>(std::erase_if(_items, matches));
    }

    /// The index of the first match, or -1.
    template <class Predicate>
    int FindIndex(Predicate matches) const {
        for (int index = 0; index < Count(); ++index) {
            if (matches(_items[index])) {
                return index;
            }
        }
        return -1;
    }
    template <class U = T>
    int IndexOf(const U& item) const {
        return FindIndex([&](const T& candidate) { return candidate == item; });
    }
    template <class U = T>
    bool Contains(const U& item) const {
        return IndexOf(item) >= 0;
    }

    /// A copy of the first match, or else an empty reference, zero or the like.
    template <class Predicate>
    T FindOrDefault(Predicate matches) const {
        const int index = FindIndex(matches);
        return index >= 0 ? _items[index] : T();
    }
    template <class Predicate>
    bool Any(Predicate matches) const {
        return FindIndex(matches) >= 0;
    }
    template <class Predicate>
    bool All(Predicate matches) const {
        return !Any([&](const T& item) { return !matches(item); });
    }
    template <class Predicate>
    int CountIf(Predicate matches) const {
        return static_cast<int>(std::count_if(begin(), end(), matches));
    }
    template <class Predicate>
    List Where(Predicate matches) const {
        List found;
        for (const T& item : *this) {
            if (matches(item)) {
                found.Add(item);
            }
        }
        return found;
    }
    template <class Projection>
    auto Select(Projection project) const {
        List<std::decay_t<decltype(project(_items[0]))>> projected;
        for (const T& item : *this) {
            projected.Add(project(item));
        }
        return projected;
    }

    /// Sorts are stable: equal items keep their order.
    template <class Less = std::less<>>
    void Sort(Less less = {}) {
        for (const Swap& swap : SwapsToSort(Count(), [&](int a, int b) { return less((*this)[a], (*this)[b]); })) {
            std::swap((*this)[swap.a], (*this)[swap.b]);
        }
    }
    template <class Key>
    void SortBy(Key key) {
        Sort([&](const T& a, const T& b) { return key(a) < key(b); });
    }
    template <class Key>
    void SortByDescending(Key key) {
        Sort([&](const T& a, const T& b) { return key(b) < key(a); });
    }
    void Reverse() { std::reverse(_items.begin(), _items.end()); }

    bool operator==(const List& other) const { return _items == other._items; }

    iterator begin() { return {this, 0}; }
    iterator end() { return {this, Count()}; }
    const_iterator begin() const { return {this, 0}; }
    const_iterator end() const { return {this, Count()}; }
    size_t size() const { return _items.size(); }
    bool empty() const { return _items.empty(); }

private:
    size_t Checked(std::ptrdiff_t index) const {
        if (!HasIndex(index)) [[unlikely]] {
            ThrowOutOfRange(index, _items.size());
        }
        return static_cast<size_t>(index);
    }

    // A vector of bools has no references to its items.
    std::conditional_t<std::is_same_v<T, bool>, std::deque<bool>, std::vector<T>> _items;
};

/// A list that reading JSON replaces; a plain `List` is appended to.
template <class T>
class Array : public List<T> {
public:
    using List<T>::List;
    Array(List<T> items) : List<T>(std::move(items)) {}
};

} // namespace engine
