/*
 * Keeps one portrait for each character id and moves it between the places set for each alignment.
 * A portrait joins a widget from one pool with a displayer from another: `TakePortrait` pairs them
 * and `Release` gives them back. `_activeWidgets` records who is there, and decides whether a call
 * to show somebody brings in a newcomer or only refreshes. `Initialize` has to run first, because
 * it readies both pools and builds the lookup maps.
 */
#include "game/features/tutorials/dialogs/DialogPopupCharactersContent.h"

#include "engine/ui/RectTransform.h"
#include "game/base/kernel/pools/ObjectPool.h"
#include "game/features/tutorials/dialogs/DialogCharacterDisplayer.h"
#include "game/features/tutorials/dialogs/DialogCharacterWidget.h"

namespace game {

DESCRIBE(PairAlignmentRect) {
    FIELDS(key, value);
}

// An alignment without a pair gets no entry, so both lists need a pair for each alignment that
// character data may name.
Map<eCharacterAlignment, Ref<RectTransform>>
PairAlignmentRectExtensions::ToDictionary(const List<PairAlignmentRect>& pairs) {
    Map<eCharacterAlignment, Ref<RectTransform>> rects;
    for (const PairAlignmentRect& pair : pairs) {
        rects.Add(pair.key, pair.value);
    }
    return rects;
}

DESCRIBE(DialogPopupCharactersContent) {
    FIELDS(_displayerContainer, _displayersPool, _widgetsPool, _entryPoints, _alignmentPoints);
}

void DialogPopupCharactersContent::Initialize() {
    // The stages stand in the world, where the canvas must not scale them.
    _displayerContainer->SetParent(nullptr);
    // Scale and position are local, so they count from the world only once the parent is gone.
    _displayerContainer->SetLocalScale(Vec3(1));
    _displayerContainer->SetLocalPosition(Vec3(0));
    _displayersPool->Initialize();
    _widgetsPool->Initialize();
    _entryPointsDictionary = PairAlignmentRectExtensions::ToDictionary(_entryPoints);
    _alignmentPointsDictionary = PairAlignmentRectExtensions::ToDictionary(_alignmentPoints);
}

void DialogPopupCharactersContent::Dispose() {
    // When the scene ends, the stages may have gone first.
    if (_displayersPool) {
        // Goes before the pools are disposed, because it still hands portraits back to them.
        ClearAll();
        _displayersPool->Dispose();
        _widgetsPool->Dispose();
    }
}

// A newcomer is put at its entry point, and the refresh then gives it its alignment point as the
// target. A second call with the same id skips the block, so the entry point in that data has no
// effect.
void DialogPopupCharactersContent::ShowCharacter(const DialogCharacterData& data) {
    if (!_activeWidgets.Contains(data.characterId)) {
        const Ref<DialogCharacterWidget> portrait = TakePortrait();
        portrait->GetNode().SetAsLastSibling();
        portrait->PlaceAt(*_entryPointsDictionary.At(data.entryPoint));
        _activeWidgets.Add(data.characterId, portrait);
    }
    RefreshCharacter(data);
}

void DialogPopupCharactersContent::RefreshCharacter(const DialogCharacterData& data) {
    if (const Ref<DialogCharacterWidget> portrait = _activeWidgets.GetOr(data.characterId)) {
        portrait->Refresh(data, *_alignmentPointsDictionary.At(data.alignment));
    }
}

// The id leaves the map at once, while the release is left to the callback given to `Hide`. A
// character who is shown again during the exit therefore gets another portrait. The callback
// captures its own `Ref`, since the map no longer holds one.
void DialogPopupCharactersContent::HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint) {
    if (const Ref<DialogCharacterWidget> portrait = _activeWidgets.GetOr(characterId)) {
        portrait->Hide(*_entryPointsDictionary.At(exitPoint), {this, [this, portrait] { Release(*portrait); }});
        _activeWidgets.Remove(characterId);
    }
}

// Releases portraits without an exit. The map is emptied after the loop, which still reads its
// values.
void DialogPopupCharactersContent::ClearAll() {
    for (const Ref<DialogCharacterWidget>& portrait : _activeWidgets.Values()) {
        Release(*portrait);
    }
    _activeWidgets.Clear();
}

/// A displayer's place in its pool is also its stage's, so no two share one, whoever has come and gone.
Ref<DialogCharacterWidget> DialogPopupCharactersContent::TakePortrait() {
    // The stage's index is its position among the pool's elements, not the number of portraits on
    // show. If the third element is provided, the portrait gets index 2, even when it is the only
    // one on the screen.
    const Ref<Node> stage = _displayersPool->Provide();
    const int stageIndex =
        _displayersPool->Elements().FindIndex([&](const PoolElement& each) { return each.SceneObject == stage; });
    const auto portrait = _widgetsPool->Provide()->GetComponent<DialogCharacterWidget>();
    portrait->Initialize(*stage->GetComponent<DialogCharacterDisplayer>(), stageIndex);
    return portrait;
}

void DialogPopupCharactersContent::Release(DialogCharacterWidget& portrait) {
    // `Dispose` is handed the displayers' pool and runs first, while the widget is still out of
    // its own pool.
    portrait.Dispose(*_displayersPool);
    _widgetsPool->Free(portrait.GetNode());
}

} // namespace game
