/*
 * Keeps a label's text and its settings, and passes them to a TextBlock when the text is measured
 * or drawn. Text comes in directly or through a key that is looked up again when the language
 * changes; both ways end in Show, which tells the derived class of a change.
 */
#include "engine/render/text/Lettering.h"

#include "engine/core/Text.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"

namespace engine {
namespace {

// Relies on the order of TextAlign, three to a row from the top. TopLeft is 0 and gives (0, 1);
// BottomRight is 8 and gives (1, 0).
Vec2 AlignmentOf(TextAlign align) {
    const int index = static_cast<int>(align);
    return Vec2(index % 3, 2 - index / 3) / 2.0f;
}

} // namespace

DESCRIBE(Lettering) {
    type.Property("text", &Lettering::Text, &Lettering::SetText);
    type.Property("key", &Lettering::Key, &Lettering::SetKey);
    type.Property("fontSize", &Lettering::FontSize, &Lettering::SetFontSize);
    FIELD_AS(_minFontSize, "minFontSize");
    FIELD_AS(_align, "textAlign");
    FIELD_AS(_wraps, "wraps");
    FIELD_AS(_isRichText, "richText");
    FIELD_AS(_lineSpacing, "lineSpacing");
    FIELD_AS(_outline, "outline");
    FIELD_AS(_outlineColor, "outlineColor");
    FIELD_AS(_shadow, "shadow");
    FIELD_AS(_weight, "weight");
    FIELD_AS(_visibleCharacters, "visibleCharacters");
}

void Lettering::SetText(const std::string& text) {
    // Otherwise the next change of language would replace this text with the key's.
    _key.clear();
    Show(text);
}

void Lettering::SetKey(const std::string& key) {
    _key = key;
    // Subscribes with the first key only; a second subscription would localise twice.
    if (!key.empty() && !std::exchange(_followsLanguage, true)) {
        Localization::LanguageChanged().Add({this, &Lettering::Localize});
    }
    Localize();
}

void Lettering::SetFontSize(float size) {
    if (std::exchange(_fontSize, size) != size) {
        OnTextChanged();
    }
}

void Lettering::SetIsRichText(bool isRichText) {
    if (std::exchange(_isRichText, isRichText) != isRichText) {
        OnTextChanged();
    }
}

int Lettering::CharacterCount() const {
    return int(Block().Characters().size());
}

std::string Lettering::PlainText() const {
    return PlainTextOf(Block().Characters());
}

TextBlock& Lettering::Block() const {
    // The block compares what it gets with what it has, so handing over everything each time costs
    // no new shaping while nothing changes.
    _block.SetText(_text, _isRichText);
    _block.SetFormat({_fontSize, _minFontSize, _wraps, AlignmentOf(_align), _lineSpacing});
    return _block;
}

void Lettering::DrawLetters(DrawList& list, const Rect& box, const Ink& ink) const {
    DrawText(list, Block(), box, {_outline, _outlineColor, _shadow, _weight, _visibleCharacters}, ink);
}

void Lettering::Show(const std::string& text) {
    if (text == _text) {
        return;
    }
    _text = text;
    if (_isRichText && Contains(text, "<sprite")) {
        // A missing sprite must come to light in runs without a picture too.
        for (const RichCharacter& character : ParseRichText(text)) {
            if (!character.sprite.empty()) {
                Sprite::FindOrReport(character.sprite);
            }
        }
    }
    OnTextChanged();
}

void Lettering::Localize() {
    // The subscription outlives the key, so a label that has gone back to plain text comes here
    // too.
    if (_key.empty()) {
        return;
    }
    // The part before the first colon names the table: "COMMON:CM_DAY" looks up CM_DAY in COMMON.
    const size_t colon = _key.find(':');
    Show(colon == std::string::npos ? Localization::Get(_key)
                                    : Localization::Get(_key.substr(colon + 1), _key.substr(0, colon)));
}

} // namespace engine
