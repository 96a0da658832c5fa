/*
 * Keeps the order of its elements in a list, and each element's update time and completeness in a
 * map keyed by the element. Membership is asked of the map while positions and iteration come from
 * the list, so whatever adds or removes an element has to change both. The time provider's clock
 * both stamps elements and ages them. An expired element is only reported as such: it stays until
 * it is removed.
 */
#pragma once

#include "game/base/kernel/collections/CollectionErrors.h"
#include "game/base/kernel/time/ITimeProvider.h"

namespace game {

/// Elements that go stale some time after they were last updated.
template <class T>
class IExpirableCollection {
public:
    virtual ~IExpirableCollection() = default;
    virtual bool IsExpired(const T& element) const = 0;
    virtual float LastUpdateTime(const T& element) const = 0;
    virtual void SetAsUpdated(const T& element) = 0;

    /// In seconds, and negative once past.
    virtual int CalculateTimeToExpire(const T& element) const = 0;
};

/// Elements of which all or only some data is known.
template <class T>
class IPartialDataCollection {
public:
    virtual ~IPartialDataCollection() = default;
    virtual bool IsComplete(const T& element) const = 0;
    virtual bool IsPartial(const T& element) const = 0;
    virtual void SetAsPartial(const T& element) = 0;
    virtual void SetAsComplete(const T& element) = 0;
};

/// A cache of server data: an ordered list of unique elements, each of which starts fresh and partial.
/// Asking about an element that is not in it throws an `ItemNotFoundException`.
template <class T>
class ExpirablePartialUniqueList : public IExpirableCollection<T>, public IPartialDataCollection<T> {
public:
    ExpirablePartialUniqueList(Ref<ITimeProvider> timeProvider, int expirationDuration)
        : _timeProvider(std::move(timeProvider)), _expirationDuration(expirationDuration) {}

    int Count() const { return _list.Count(); }
    bool IsReadOnly() const { return false; }
    bool Contains(const T& item) const { return _info.Contains(item); }
    int IndexOf(const T& item) const { return _list.IndexOf(item); }
    const T& operator[](int index) const { return _list[index]; }
    auto begin() const { return _list.begin(); }
    auto end() const { return _list.end(); }

    // Writes by index, so `array` must already have room for `index + Count()` elements.
    void CopyTo(List<T>& array, int index) const {
        for (const T& item : _list) {
            array[index++] = item;
        }
    }

    void Add(const T& item) { Insert(Count(), item); }
    void Insert(int index, const T& item) {
        // Checked before either container changes, so a refused duplicate leaves both as they
        // were.
        if (Contains(item)) {
            throw DuplicateItemException("Element " + ElementText(item) + " is already present in list.");
        }
        _list.Insert(index, item);
        _info.Add(item, {.lastUpdateTime = _timeProvider->Time()});
    }

    /// Replaces the element at a position.
    void Set(int index, const T& item) {
        // An equal element keeps its time and completeness; a different one starts fresh and
        // partial. Inserting comes first, so a duplicate from elsewhere in the list throws while
        // the old element is still in place. With A, B, C, setting D at 1 gives A, D, B, C, and
        // removing position 2 then leaves A, D, C.
        if (_list[index] != item) {
            Insert(index, item);
            RemoveAt(index + 1);
        }
    }

    // The map answers first, so the list isn't searched for an absent element.
    bool Remove(const T& item) { return _info.Remove(item) && _list.Remove(item); }
    // The element taken out of the list is the key to its entry in the map.
    void RemoveAt(int index) { _info.Remove(_list.TakeAt(index)); }
    void Clear() {
        _list.Clear();
        _info.Clear();
    }

    // Times are whole numbers, so this is true from the moment the age reaches the duration.
    // Updated at 100 with a duration of 60, an element has 1 left at 159 and is still fresh; at
    // 160 it has 0 left and is expired.
    bool IsExpired(const T& element) const override { return CalculateTimeToExpire(element) < 1; }
    float LastUpdateTime(const T& element) const override { return InfoOf(*this, element).lastUpdateTime; }
    void SetAsUpdated(const T& element) override { InfoOf(*this, element).lastUpdateTime = _timeProvider->Time(); }
    int CalculateTimeToExpire(const T& element) const override {
        return InfoOf(*this, element).lastUpdateTime - _timeProvider->Time() + _expirationDuration;
    }

    bool IsComplete(const T& element) const override { return !IsPartial(element); }
    bool IsPartial(const T& element) const override { return InfoOf(*this, element).isPartial; }
    void SetAsPartial(const T& element) override { InfoOf(*this, element).isPartial = true; }
    void SetAsComplete(const T& element) override { InfoOf(*this, element).isPartial = false; }

private:
    struct InfoNode {
        bool isPartial = true;
        int lastUpdateTime = 0;
    };

    // Takes the list as a parameter so that one body serves both the const readers and the
    // setters, which need an entry they can change.
    static auto& InfoOf(auto& self, const T& element) {
        if (!self.Contains(element)) {
            throw ItemNotFoundException("Element " + ElementText(element) + " is not present in collection.");
        }
        return self._info.At(element);
    }

    List<T> _list;
    Map<T, InfoNode> _info;
    Ref<ITimeProvider> _timeProvider;
    int _expirationDuration;
};

} // namespace game
