#pragma once

#include "game/Game.h"

namespace game {

class GalvoraDraftSystem;
class GalvoraPremiumResearchesDraftController;
class GalvoraUISystem;
class GemSpendingService;
class IFiguresDraftWidgetsPoolModel;
class PremiumResearchSystem;

/// Sells the figures on offer, and others in their place. Each callback hears whether gems were spent.
class IFiguresDraftUIService : public virtual Object {
public:
    /// Not once every figure is complete.
    virtual bool HasFiguresOnOffer() const = 0;
    virtual Ref<IFiguresDraftWidgetsPoolModel> GetFiguresDraftWidgetsPoolModel() const = 0;
    virtual void RefreshDraft(const Action<bool>& onReroll) = 0;

    /// Asks first, and calls nothing back when the player declines. Another figure takes the place of a bought one.
    virtual void PurchaseFigure(const std::string& figureId, const Action<bool>& onPurchased) = 0;
};

class FiguresDraftUIService : public IFiguresDraftUIService {
public:
    static void Describe(Type<FiguresDraftUIService>& type);

    bool HasFiguresOnOffer() const override;
    Ref<IFiguresDraftWidgetsPoolModel> GetFiguresDraftWidgetsPoolModel() const override;
    void RefreshDraft(const Action<bool>& onReroll) override;
    void PurchaseFigure(const std::string& figureId, const Action<bool>& onPurchased) override;

private:
    Inject<Container> _container;
    Inject<GalvoraDraftSystem> _draftSystem;
    Inject<GalvoraPremiumResearchesDraftController> _draftController;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemSpendingService> _gemSpending;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
};

} // namespace game
