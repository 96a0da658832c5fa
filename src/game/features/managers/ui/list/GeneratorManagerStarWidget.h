#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Animator;
class AudioPlayer;
} // namespace engine

namespace game {

/// One star of a manager's level. Its model says whether it is filled.
class GeneratorManagerStarWidget : public BaseWidgetOf<bool> {
public:
    static void Describe(Type<GeneratorManagerStarWidget>& type);

    /// Marks it as the next to be won, which its next refresh celebrates.
    void ShowHighlighted();

protected:
    void RefreshInternal() override;

private:
    Ref<Node> _fullImage;
    Ref<Node> _emptyImage;
    Ref<Animator> _animator;
    Ref<AudioPlayer> _audioSource;
    bool isHighlighted = false;
};

class GeneratorManagerStarWidgetsPool : public WidgetPool<GeneratorManagerStarWidget, bool> {
public:
    void SetAmount(int amount, int maxAmount);
    void ShowNextStarHighlight();
};

} // namespace game
