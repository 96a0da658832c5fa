#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

/// A component beside an `AlertIndicator` that says whether there is something to see, and how much.
class IBadgeConditional : public virtual Object {
public:
    virtual bool ShouldBadgeBeVisible() = 0;

    /// Below 1 the badge shows "!".
    virtual int GetAlertAmount() = 0;
};

/// The red badge on a button. It listens to nothing: its menu refreshes it.
class AlertIndicator : public BaseWidget {
public:
    static void Describe(Type<AlertIndicator>& type);

    virtual void Refresh();
    Ref<IBadgeConditional> Condition() const { return _condition; }

protected:
    void InitializeInternal() override;

private:
    Ref<Node> _rootTransform;
    Ref<Label> _text;
    Ref<IBadgeConditional> _condition;
};

/// Refreshes all the badges below it, for a menu.
class AlertsBadgesControllerWidget : public Component {
public:
    void Initialize();
    void Refresh();
    const List<Ref<AlertIndicator>>& AlertIndicators() const { return _alertIndicators; }

private:
    List<Ref<AlertIndicator>> _alertIndicators;
};

} // namespace game
