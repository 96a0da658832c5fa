/*
 * Separates the figures popup from the way its models are made. The menu asks the service for a
 * menu model and that model for a draft model, seeing only the interfaces; the concrete classes
 * hold nothing but the container.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IFiguresDraftWidgetsPoolModel;

class IFiguresPurchasesMenuUIModel : public virtual Object {
public:
    virtual Ref<IFiguresDraftWidgetsPoolModel> DraftModel() const = 0;
};

/// Makes the model of the popup in which figures are bought.
class IFiguresPurchasesMenuUIService : public virtual Object {
public:
    virtual Ref<IFiguresPurchasesMenuUIModel> GetMenuUIModel() const = 0;
};

// Itself created by the container, which it also needs in order to create the draft model.
class FiguresPurchasesMenuUIModel : public IFiguresPurchasesMenuUIModel {
public:
    static void Describe(Type<FiguresPurchasesMenuUIModel>& type);

    Ref<IFiguresDraftWidgetsPoolModel> DraftModel() const override;

private:
    Inject<Container> _container;
};

class FiguresPurchasesMenuUIService : public IFiguresPurchasesMenuUIService {
public:
    static void Describe(Type<FiguresPurchasesMenuUIService>& type);

    Ref<IFiguresPurchasesMenuUIModel> GetMenuUIModel() const override;

private:
    Inject<Container> _container;
};

} // namespace game
