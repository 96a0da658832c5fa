#pragma once

#include "game/Game.h"

namespace engine {
class Animator;
class Image;
class Label;
} // namespace engine

namespace game {

/// A mark on the piggy bank's bar: its minimum or its maximum.
class PiggyBankGemsStepWidget : public Component {
public:
    static void Describe(Type<PiggyBankGemsStepWidget>& type);

    void SetAsReached(bool isReached);
    void Animate();

private:
    Ref<Image> _backgroundTab;
    Ref<Label> _amountLabel;
    Ref<Node> _coinIconReached;
    Ref<Node> _coinIconNotReached;
    Ref<Animator> _animator;
    Color _reachedColor;
    Color _notReachedColor;
    Color _reachedTabColor;
    Color _notReachedTabColor;
};

} // namespace game
