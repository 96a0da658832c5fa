#pragma once

#include "engine/ui/controls/Selectable.h"

namespace engine {

class ToggleGroup;

/// A control that a click switches on and off. It shows its `whenOn` nodes or its `whenOff` ones.
class Toggle : public Selectable, public IPointerClickHandler {
public:
    static void Describe(Type<Toggle>& type);

    bool IsOn() const { return _isOn; }
    void SetIsOn(bool isOn) { Switch(isOn, true); }
    void SetIsOnWithoutNotify(bool isOn) { Switch(isOn, false); }

    /// The group that it was given, or else the nearest one above it.
    Ref<ToggleGroup> Group() const;
    void SetGroup(const Ref<ToggleGroup>& group);

    void OnPointerClick(PointerEvent& event) override;

    Event<bool> onValueChanged;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    friend class ToggleGroup;

    void Switch(bool isOn, bool notifies);
    void Store(bool isOn, bool notifies);
    void ShowState();
    void Join(const Ref<ToggleGroup>& group);

    bool _isOn = false;
    List<Ref<Node>> _whenOn;
    List<Ref<Node>> _whenOff;
    Weak<ToggleGroup> _group;
    Weak<ToggleGroup> _joined;
};

/// Keeps at most one of its running toggles on.
class ToggleGroup : public Component {
public:
    static void Describe(Type<ToggleGroup>& type);

    /// Whether the toggle that is on may be switched off, leaving none.
    bool AllowsSwitchOff() const { return _allowsSwitchOff; }

protected:
    /// Past the group's own rules.
    static void Switch(Toggle& toggle, bool isOn) { toggle.Store(isOn, true); }

private:
    friend class Toggle;

    void SwitchOffAllBut(const Toggle* kept, bool notifies);

    bool _allowsSwitchOff = false;
    List<Weak<Toggle>> _toggles;
};

} // namespace engine
