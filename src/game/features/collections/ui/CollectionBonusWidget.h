/*
 * Declares a collection's bonus as the UI sees it, and the widgets that show it. The model
 * compares the value at the current level with that at the next, and the resulting state selects
 * one of three faces: unchanged, changing or new. A face refreshes itself from the shared model,
 * with a hook for the value it displays. The mini widget builds on the same faces and sends
 * presses to its listener, which can then open the bubble with the full bonus.
 */
#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class BonusesUISettings;

// NEW means there is no value yet at the current level. The other two tell whether the value stays
// the same at the next level.
enum class eCollectionBonusState { OBTAINED_WILL_STAND, OBTAINED_WILL_CHANGE, NEW };
ENUM_NAMES(eCollectionBonusState, OBTAINED_WILL_STAND, OBTAINED_WILL_CHANGE, NEW);

/// A bonus of a collection, now and at its next level.
class ICollectionBonusUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Value() const = 0;
    virtual std::string NextValue() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual eCollectionBonusState State() const = 0;
};

class CollectionBonusUIModel : public ICollectionBonusUIModel {
public:
    static void Describe(Type<CollectionBonusUIModel>& type);

    // Takes the values of both levels as raw numbers, which become percentages only when their
    // text is asked for. Pass the same number twice for a bonus that the next level leaves alone.
    CollectionBonusUIModel(std::string bonusId, float currentLevelBonus, float nextLevelBonus)
        : _bonusId(std::move(bonusId)), _currentLevelBonus(currentLevelBonus), _nextLevelBonus(nextLevelBonus) {}

    std::string Id() const override;
    std::string Name() const override;
    std::string Value() const override;
    std::string NextValue() const override;
    Ref<Sprite> Icon() const override;
    eCollectionBonusState State() const override;

private:
    Inject<BonusesUISettings> _settings;
    std::string _bonusId;
    float _currentLevelBonus;
    float _nextLevelBonus;
};

/// A face of a bonus. No collection has bonuses yet.
class CollectionBonusBaseState : public StateWidget<ICollectionBonusUIModel> {
public:
    static void Describe(Type<CollectionBonusBaseState>& type);

    void Refresh() override;

protected:
    // Called by the base Refresh, so a face can show another number without repeating the rest of
    // the refresh.
    virtual std::string ShownValue() const { return _model->Value(); }

private:
    Ref<Image> _bonusImage;
    Ref<Label> _bonusValueLabel;
    // Null when the layout has no name label.
    Ref<Label> _nameLabel;
};

class CollectionBonusStandState
    : public StateFor<CollectionBonusBaseState, eCollectionBonusState::OBTAINED_WILL_STAND> {};

class CollectionBonusChangeState
    : public StateFor<CollectionBonusBaseState, eCollectionBonusState::OBTAINED_WILL_CHANGE> {
public:
    static void Describe(Type<CollectionBonusChangeState>& type);

    void Refresh() override;

private:
    // Null when the layout shows no next value; Refresh then leaves it out.
    Ref<Label> _nextBonusLabel;
};

class CollectionBonusNewState : public StateFor<CollectionBonusBaseState, eCollectionBonusState::NEW> {
protected:
    // The current value is zero or less in this state, so the face shows what the next level
    // brings: with 0 now and 0.05 next, the text is made from 0.05.
    std::string ShownValue() const override { return _model->NextValue(); }
};

class CollectionBonusWidget : public WidgetWithStates<ICollectionBonusUIModel> {
protected:
    // The state is worked out again on each refresh, so a new model may change the face as well as
    // the numbers.
    void RefreshInternal() override { SetState(_model->State()); }
};

class CollectionUpgradeBonusWidgetsPool : public WidgetPool<CollectionBonusWidget, ICollectionBonusUIModel> {};

/// A small bonus that flashes, and asks for its bubble, while it is held.
class CollectionBonusMiniWidget : public CollectionBonusWidget, public IPointerDownHandler, public IPointerUpHandler {
public:
    static void Describe(Type<CollectionBonusMiniWidget>& type);

    // Both calls carry the bonus that the widget shows at that moment. Down opens whatever the
    // listener wants to show, and up is the signal to close it.
    class Listener : public virtual Object {
    public:
        virtual void OnBonusPointerDown(const Ref<ICollectionBonusUIModel>& bonus) = 0;
        virtual void OnBonusPointerUp(const Ref<ICollectionBonusUIModel>& bonus) = 0;
    };

    void SetListener(const Ref<Listener>& listener) { _listener = listener; }
    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;

private:
    // Active from pointer down to pointer up.
    Ref<Node> _flashAnimation;
    // Weak, so the widget does not keep its listener alive; a popup may own the widget and listen
    // to it without the two holding each other. Test it before each use.
    Weak<Listener> _listener;
};

/// That bubble.
class CollectionBonusPopupWidget : public InfoPopupWidget<ICollectionBonusUIModel> {
public:
    static void Describe(Type<CollectionBonusPopupWidget>& type);

protected:
    void RefreshInternal() override;

private:
    // Gets the popup's own model at each refresh and picks the face itself.
    Ref<CollectionBonusWidget> _bonusWidget;
};

} // namespace game
