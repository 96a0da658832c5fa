#include "engine/ui/events/PointerEvent.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// An unmarked spot that asks for the menu of cheats, once for each long hold.
class HacksMenuButton : public Component, public IPointerDownHandler, public IPointerUpHandler {
public:
    static constexpr float TIME_FOR_SHOW = 1; ///< Seconds.

    static void Describe(Type<HacksMenuButton>& type);

    void OnPointerDown(PointerEvent& event) override {
        _timeElapsed = 0;
        _pointerDown = true;
    }

    void OnPointerUp(PointerEvent& event) override { _pointerDown = false; }

protected:
    /// The finger's release would not reach it any more.
    void OnDisable() override { _pointerDown = false; }

private:
    void OnUpdate() override {
        _timeElapsed += Time::DeltaTime();
        if (_pointerDown && _timeElapsed > TIME_FOR_SHOW) {
            _pointerDown = false;
            _uiSystem->ShowHacksMenu();
        }
    }

    Inject<GalvoraUISystem> _uiSystem;
    bool _pointerDown = false;
    float _timeElapsed = 0;
};

DESCRIBE(HacksMenuButton) {
    INJECT(_uiSystem);
}

} // namespace game
