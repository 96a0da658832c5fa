/*
 * Shows a figure and its base as two sprites taken from one model. `SetData` must come first,
 * because `Refresh` reads the model that it stores.
 */
#include "game/ui/effects/FigureWidget.h"

#include "engine/render/Material.h"
#include "engine/ui/graphics/Image.h"

namespace game {

DESCRIBE(FigureWidget) {
    FIELDS(_baseImage, _figureImage);
}

void FigureWidget::SetData(const Ref<IFigureUIModel>& model) {
    _model = model;
    Refresh();
}

// The sprites are fetched only here, so a model whose icons change needs another call.
void FigureWidget::Refresh() {
    _baseImage->SetSprite(_model->BaseIcon());
    _figureImage->SetSprite(_model->FigureIcon());
}

void FigureWidget::SetMaterial(const Ref<Material>& material) {
    if (material) {
        _baseImage->SetMaterial(material);
        _figureImage->SetMaterial(material);
    }
}

} // namespace game
