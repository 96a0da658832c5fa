#pragma once

#include "game/features/tutorials/dialogs/DialogData.h"

namespace engine {
class RectTransform;
} // namespace engine

namespace game {

class DialogCharacterWidget;
class ObjectPool;

/// A place in the popup for one alignment.
struct PairAlignmentRect {
    static void Describe(Type<PairAlignmentRect>& type);

    eCharacterAlignment key = eCharacterAlignment::Left;
    Ref<RectTransform> value;
};

struct PairAlignmentRectExtensions {
    static Map<eCharacterAlignment, Ref<RectTransform>> ToDictionary(const List<PairAlignmentRect>& pairs);
};

/// The portraits in the dialog popup: one for each character on the screen, taken from a pool with its displayer.
class DialogPopupCharactersContent : public Component {
public:
    static void Describe(Type<DialogPopupCharactersContent>& type);

    void Initialize();
    void Dispose();

    /// A character who is there already is only refreshed.
    void ShowCharacter(const DialogCharacterData& data);
    void RefreshCharacter(const DialogCharacterData& data);
    void HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint);
    void Hide() { ClearAll(); }
    void ClearAll();

private:
    Ref<DialogCharacterWidget> TakePortrait();
    void Release(DialogCharacterWidget& portrait);

    Ref<Node> _displayerContainer;
    Ref<ObjectPool> _displayersPool;
    Ref<ObjectPool> _widgetsPool;
    List<PairAlignmentRect> _entryPoints;
    List<PairAlignmentRect> _alignmentPoints;

    Map<std::string, Ref<DialogCharacterWidget>> _activeWidgets;
    Map<eCharacterAlignment, Ref<RectTransform>> _entryPointsDictionary;
    Map<eCharacterAlignment, Ref<RectTransform>> _alignmentPointsDictionary;
};

} // namespace game
