#include "engine/ui/RectTransform.h"
#include "game/Game.h"

namespace game {

/// Holds what keeps its distance above the HUD's board. Where a wide window leaves room beside the board, it reaches
/// lower, and so all that hangs from its lower edge comes down.
class BesideBoard : public RectComponent {
public:
    static void Describe(Type<BesideBoard>& type);

protected:
    void OnCreate() override {
        GetRectTransform().sizeChanged.Add({this, &BesideBoard::Fit});
        Fit();
    }

private:
    void Fit() {
        const bool hasRoom = GetRectTransform().Width() >= _leastWidth;
        GetRectTransform().SetOffsetMin({0, hasRoom ? -_reach : 0});
    }

    float _leastWidth = 0;
    float _reach = 0;
};

DESCRIBE(BesideBoard) {
    FIELDS(_leastWidth, _reach);
}

} // namespace game
