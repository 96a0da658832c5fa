#pragma once

#include "engine/tween/Tween.h"
#include "game/features/tutorials/dialogs/DialogData.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
class RectTransform;
} // namespace engine

namespace game {

class IColorLibrary;

/// The tab over a message box. It moves to the side opposite the speaker, at whom an arrow points.
class DialogTitleWidget : public Component {
public:
    static constexpr const char* COLOR_BACKGROUND_FORMAT = "dialog_border_{0}";
    static constexpr const char* COLOR_TITLE_FORMAT = "dialog_title_{0}";

    static void Describe(Type<DialogTitleWidget>& type);

    void Initialize();
    void Dispose();

    void Show(const DialogTitleData& titleData);
    void Hide();

private:
    Sequence Restart();
    Tween MoveTab(DialogTitleData::eAlignment alignment);
    void PlaceArrow(DialogTitleData::eAlignment alignment);

    Inject<IColorLibrary> _colorLibrary;
    Ref<RectTransform> _titleRect;
    Ref<Label> _titleLabel;
    Ref<RectTransform> _arrowRect;
    Ref<Image> _backgroundImage;

    Ref<CanvasGroup> _canvasGroup;
    Sequence _showSequence;
};

} // namespace game
