/*
 * Fills the row of one stat and plays its particles when a refresh brings a better value.
 * SetDataInternal prepares colour and particles, RefreshInternal compares with what the last
 * refresh stored, and DisposeInternal forgets that before the row serves again.
 */
#include "game/park/ui/widgets/GeneratorStatWidget.h"

#include "engine/scene/Assets.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"

namespace game {

DESCRIBE(GeneratorStatWidget) {
    FIELDS(_nameLabel, _valueLabel, _icon, _fxParent);
}

REGISTER(GeneratorStatWidgetPool);

void GeneratorStatWidget::SetDataInternal(const Ref<IGeneratorStatWidgetUIModel>& model) {
    // A row that is used again must not keep the colour of an income.
    _plainValueColor = _plainValueColor.value_or(_valueLabel->GetColor());
    _valueLabel->SetColor(model->ChangeValueLabelColor() ? model->ValueLabelColor() : *_plainValueColor);

    // After a disposal _prevStat is empty and so differs from any stat, which replaces the old
    // particles even for the same stat.
    if (_fx && _prevStat != model->StatType()) {
        Destroy(std::exchange(_fx, nullptr)->GetNode());
    }
    if (!_fx && model->FX()) {
        _fx = Instantiate(model->FX(), *_fxParent);
        _fx->Stop();
        _fx->GetNode().SetLocalPosition({});
        _fx->GetNode().SetLocalScale(Vec3(1));
    }
}

void GeneratorStatWidget::RefreshInternal() {
    _nameLabel->SetText(_model->Name());
    _icon->SetSprite(_model->Icon());
    _valueLabel->SetText(_model->ValueText());

    const double value = _model->Value();
    if (_fx && _prevStat == _model->StatType() && HasImproved(value)) {
        _fx->Play();
    }
    _prevValue = value;
    _prevStat = _model->StatType();
}

// Less is better for a duration, so 4 after 5 improves it; for other stats 5 after 4 does.
bool GeneratorStatWidget::HasImproved(double value) const {
    return _prevStat == eStat::DURATION ? value < _prevValue : value > _prevValue;
}

void GeneratorStatWidget::DisposeInternal() {
    _prevValue.reset();
    _prevStat.reset();
}

} // namespace game
