#pragma once

#include "engine/core/Type.h"
#include "engine/render/text/TextBlock.h"
#include "engine/render/text/TextPainter.h"

namespace engine {

enum class TextAlign { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };
ENUM_NAMES(TextAlign, TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight);

/// What the labels of menus and of the world share: a rich text or a localisation key, and how it is set.
class Lettering : public virtual Object {
public:
    static void Describe(Type<Lettering>& type);

    const std::string& Text() const { return _text; }
    /// Ends the binding to a key. Setting the same text again costs nothing.
    void SetText(const std::string& text);

    /// Shows the key's text, in whichever language is current. Another table than the default is "COMMON:CM_DAY".
    const std::string& Key() const { return _key; }
    void SetKey(const std::string& key);

    float FontSize() const { return _fontSize; }
    void SetFontSize(float size);
    void SetTextAlign(TextAlign align) { _align = align; }
    void SetOutlineColor(Color color) { _outlineColor = color; }
    /// Without rich text, tags are shown as they stand, as they should be in what a player has typed.
    void SetIsRichText(bool isRichText);

    /// Tags do not count, and an inline sprite counts as one.
    int CharacterCount() const;
    /// The characters after that many are not drawn, but keep their room.
    int VisibleCharacters() const { return _visibleCharacters; }
    void SetVisibleCharacters(int count) { _visibleCharacters = count; }

    /// The text as the player reads it, without tags and sprites.
    std::string PlainText() const;

    /// The room that the text takes at full size when its lines may be that wide.
    Vec2 MeasureText(float width = INFINITY) const { return Block().Measure(width); }

protected:
    /// The text, or its size, is different now.
    virtual void OnTextChanged() {}

    TextBlock& Block() const;
    void DrawLetters(DrawList& list, const Rect& box, const Ink& ink) const;

private:
    void Show(const std::string& text);
    void Localize();

    std::string _text;
    std::string _key;
    float _fontSize = 40;
    float _minFontSize = 0;
    TextAlign _align = TextAlign::Center;
    bool _wraps = true;
    bool _isRichText = true;
    float _lineSpacing = 1;
    float _outline = TextLook().outline;
    Color _outlineColor = TextLook().outlineColor;
    float _shadow = TextLook().shadow;
    float _weight = TextLook().weight;
    int _visibleCharacters = TextLook().visibleCharacters;
    bool _followsLanguage = false;
    /// Shaped only when it is measured or drawn.
    mutable TextBlock _block;
};

} // namespace engine
