/*
 * Declares what the draft cards and their pool need to know, as interfaces that hide the
 * controller and the currency conversion from the widgets. One model stands for the whole offer
 * and yields a model for each figure in it. Amounts, prices and times come as finished texts, so
 * they are for display and not for calculating.
 */
#pragma once

#include "game/Game.h"

namespace game {

class ConversorsUseCases;
class GalvoraPremiumResearchesDraftController;
class IEpicResearchWidgetUIModel;
class IEpicResearchesUIService;
class PremiumResearchStaticModel;

/// A figure's tokens on offer.
class IFigureDraftWidgetModel : public virtual Object {
public:
    virtual Ref<IEpicResearchWidgetUIModel> ResearchModel() const = 0;
    virtual std::string DraftAmount() const = 0;

    /// Of all the tokens.
    virtual std::string Price() const = 0;
};

/// The figures on offer, and when and at what price they change.
class IFiguresDraftWidgetsPoolModel : public virtual Object {
public:
    virtual std::string RerollPrice() const = 0;
    /// Whether that would bring other figures.
    virtual bool CanReroll() const = 0;
    virtual std::string RerollTimeLeft() const = 0;
    virtual List<Ref<IFigureDraftWidgetModel>> DraftWidgets() const = 0;
};

// Holds just the candidate and derives the rest on demand, so the same object gives new values
// when the controller's amounts change.
class FigureDraftWidgetModel : public IFigureDraftWidgetModel {
public:
    static void Describe(Type<FigureDraftWidgetModel>& type);

    // The candidate comes as an argument while the services are injected, so the services must not
    // be used in the constructor body.
    explicit FigureDraftWidgetModel(const Ref<PremiumResearchStaticModel>& candidate) : _candidate(candidate) {}

    Ref<IEpicResearchWidgetUIModel> ResearchModel() const override;
    std::string DraftAmount() const override;
    std::string Price() const override;

private:
    Inject<GalvoraPremiumResearchesDraftController> _draftController;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    // Must not be null, since the amount and the id are read from it without a check.
    Ref<PremiumResearchStaticModel> _candidate;
};

class FiguresDraftWidgetsPoolModel : public IFiguresDraftWidgetsPoolModel {
public:
    static void Describe(Type<FiguresDraftWidgetsPoolModel>& type);

    std::string RerollPrice() const override;
    bool CanReroll() const override;
    std::string RerollTimeLeft() const override;
    List<Ref<IFigureDraftWidgetModel>> DraftWidgets() const override;

private:
    Inject<GalvoraPremiumResearchesDraftController> _draftController;
    Inject<Container> _container;
};

} // namespace game
