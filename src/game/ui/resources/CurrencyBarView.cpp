/*
 * Puts an amount, an icon and a colour on a currency bar. SetData sets everything and leaves the
 * label to SetAmount, which can also be called alone when only the number changes.
 */
#include "game/ui/resources/CurrencyBarView.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(CurrencyBarView) {
    FIELDS(_currencyArea, _currencyIcon, _currencyLabel, rectTransform);
}

void CurrencyBarView::SetData(const std::string& amount, const Ref<Sprite>& sprite, Color color) {
    _currencyIcon->SetSprite(sprite);
    _currencyArea->SetColor(color);
    SetAmount(amount, color);
}

void CurrencyBarView::SetAmount(const std::string& amount, std::optional<Color> color) {
    _currencyLabel->SetText(amount);
    // Without a colour the label keeps the one it has.
    if (color) {
        _currencyLabel->SetColor(*color);
    }
}

Vec2 CurrencyBarView::GetViewPositionCenter() const {
    return rectTransform->GetRect().Center();
}

} // namespace game
