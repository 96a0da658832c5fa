#pragma once

#include "game/base/kernel/collections/LinkedQueue.h"

namespace game {

/// A registry of the objects that are built over the records of the game's data, by id.
template <class T>
class IWarehouse : public virtual Object {
public:
    /// An id that is there already keeps its object. A new object counts as unresolved until a pass accepts it.
    virtual void Register(const std::string& id, const Ref<T>& model) = 0;
    virtual void Unregister(const std::string& id) = 0;
    virtual void RegisterAndResolve(const std::string& id, const Ref<T>& model) = 0;

    /// Empty for an unknown id.
    virtual Ref<T> Find(const std::string& id) const = 0;
    virtual List<Ref<T>> Find(const std::function<bool(const T&)>& filter) const = 0;

    /// Every object, in the order of registration.
    virtual List<Ref<T>> All() const = 0;
    virtual void Clear() = 0;

    /// Resolves one object and then retries the others. True when it passed, or when none is left unresolved.
    virtual bool ResolveReferences(const std::string& id) = 0;

    /// The warehouse's rule: links an object to those that it names. False when one of them is not there yet.
    virtual bool ResolveReferences(T& model) = 0;

    // Each is true when no object is left unresolved. They go over all objects, twice over the unresolved, and once.
    virtual bool ResolveAllReferences() = 0;
    virtual bool ResolvePending() = 0;
    virtual bool ResolveFailed() = 0;
};

void WarnAlreadyRegistered(const std::string& id, const Object& warehouse);
void WarnNotRegistered(const std::string& id, const Object& warehouse);

/// A warehouse whose objects refer to nothing. A subclass with references overrides the rule.
template <class T>
class DataWarehouse : public IWarehouse<T> {
public:
    void Register(const std::string& id, const Ref<T>& model) override {
        if (_dictionary.Contains(id)) {
            WarnAlreadyRegistered(id, *this);
            return;
        }
        _dictionary.Add(id, model);
        FailedElements.Enqueue(model);
    }

    void Unregister(const std::string& id) override {
        if (!_dictionary.Contains(id)) {
            WarnNotRegistered(id, *this);
            return;
        }
        FailedElements.Remove(_dictionary.At(id));
        _dictionary.Remove(id);
    }

    void RegisterAndResolve(const std::string& id, const Ref<T>& model) override {
        Register(id, model);
        ResolveReferences(id);
    }

    Ref<T> Find(const std::string& id) const override { return _dictionary.GetOr(id); }

    List<Ref<T>> Find(const std::function<bool(const T&)>& filter) const override {
        return All().Where([&](const Ref<T>& model) { return filter(*model); });
    }

    List<Ref<T>> All() const override { return _dictionary.Values(); }

    void Clear() override {
        _dictionary.Clear();
        FailedElements.Clear();
    }

    bool ResolveReferences(const std::string& id) override {
        const Ref<T> model = Find(id);
        const bool isResolved = model && ResolveReferences(*model);
        if (isResolved) {
            FailedElements.Remove(model);
        }
        const bool areOthersResolved = ResolveFailed();
        return isResolved || areOthersResolved;
    }

    bool ResolveReferences(T& model) override { return true; }

    bool ResolveAllReferences() override {
        FailedElements.Clear();
        for (const Ref<T>& model : All()) {
            FailedElements.Enqueue(model);
        }
        return ResolvePending();
    }

    bool ResolvePending() override { return ResolveFailed() || ResolveFailed(); }

    bool ResolveFailed() override {
        for (int left = FailedElements.Count(); left > 0; --left) {
            const Ref<T> model = FailedElements.Dequeue();
            if (!ResolveReferences(*model)) {
                FailedElements.Enqueue(model);
            }
        }
        return FailedElements.Count() == 0;
    }

    /// The objects whose references are not resolved yet, oldest first.
    LinkedQueue<Ref<T>> FailedElements;

private:
    Map<std::string, Ref<T>> _dictionary;
};

} // namespace game
