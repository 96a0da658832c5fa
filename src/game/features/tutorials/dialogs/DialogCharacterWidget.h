#pragma once

#include "engine/tween/Tween.h"
#include "game/features/tutorials/dialogs/DialogData.h"

namespace engine {
class CanvasGroup;
class RawImage;
class RectTransform;
} // namespace engine

namespace game {

class DialogCharacterDisplayer;
class ObjectPool;

/// The portrait of one character in the dialog popup. It shows what its displayer films.
class DialogCharacterWidget : public Component {
public:
    static void Describe(Type<DialogCharacterWidget>& type);

    /// Each displayer in use needs a `stageIndex` of its own, or the cameras would film each other's characters.
    void Initialize(DialogCharacterDisplayer& displayer, int stageIndex);
    /// Waits there, unseen.
    void PlaceAt(const RectTransform& entryPoint);
    /// Moves to its place, and steps forward or back as it has the focus or not.
    void Refresh(const DialogCharacterData& data, const RectTransform& alignmentPoint);
    void Hide(const RectTransform& exitPoint, const Action<>& onComplete);
    /// Gives its displayer back.
    void Dispose(ObjectPool& displayersPool);

    const Ref<DialogCharacterDisplayer>& Displayer() const { return _displayer; }
    const DialogCharacterData& CurrentData() const { return _currentData; }

private:
    Sequence MoveAndFade(Vec2 position, float alpha);

    Ref<RawImage> _image;
    Ref<CanvasGroup> _canvasGroup;
    Ref<RectTransform> _rectTransform;
    Color _focusColor;
    Color _unfocusColor;

    Sequence _showSequence;
    Ref<DialogCharacterDisplayer> _displayer;
    DialogCharacterData _currentData;
};

} // namespace game
