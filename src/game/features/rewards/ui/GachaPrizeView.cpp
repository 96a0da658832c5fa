/*
 * Draws one prize in fixed steps that each kind of view fills in: an icon with its amount, or a
 * character.
 */
#include "game/features/rewards/ui/GachaPrizeView.h"

#include "engine/scene/Assets.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

void GachaPrizeView::Setup(const Ref<GachaPrizesModel>& prize) {
    // The model has to be set before `Show`, whose steps read from it.
    model = prize;
    Show();
}

void GachaPrizeView::Show() {
    SettupJson();
    SetupValue();
    SetupHighlitght();
}

DESCRIBE(IconGachaView) {
    FIELDS(_image, _valueLabel, _highlightColor);
}

void IconGachaView::SettupJson() {
    // The sprite's name is derived from the prize, as "money" gives "moneyIcon".
    _image->SetSpriteByName(model->json + "Icon");
}

void IconGachaView::SetupValue() {
    _valueLabel->SetText(ToText(model->value));
}

void IconGachaView::SetupHighlitght() {
    if (model->highlight) {
        _image->SetColor(_highlightColor);
    }
}

REGISTER(CharacterGachaView);

void CharacterGachaView::SettupJson() {
    // Here `json` names the asset to load.
    _character = Instantiate(Assets::Load<Node>(model->json), GetNode());
}

} // namespace game
