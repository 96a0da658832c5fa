#pragma once

#include "game/Game.h"

namespace game {

class IAssertionSystem;

/// The part of a displayer that does not depend on what it shows.
class Displayer : public Component {
public:
    static void Describe(Type<Displayer>& type);

    /// The subscription that this makes is for life: `UnSubscribeToEvents` does not know of it.
    void Initialize();
    virtual void Refresh() {}
    virtual void RefreshIslandElements(const std::string& islandId) {}

    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

protected:
    virtual void InitializeInternal() {}
    virtual void SubscribeToEventsInternal() {}
    virtual void UnSubscribeToEventsInternal() {}

    void ReportIfMissing(const Object* element) const;

    Inject<IAssertionSystem> Assert;

private:
    bool _isSubscribedToEvents = false;
};

/// Shows one object of the park, which it does not own. It is lighter than a widget: nobody ticks or disposes it.
template <class T>
class DisplayerBase : public Displayer {
public:
    void Show(const Ref<T>& element) {
        ReportIfMissing(element.GetObject());
        _model = element;
        ShowInternal(element);
        Refresh();
    }

    Ref<T> Model() const { return _model; }

protected:
    virtual void ShowInternal(const Ref<T>& element) = 0;

private:
    Weak<T> _model;
};

} // namespace game
