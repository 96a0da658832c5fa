#pragma once

#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class EpicResearchView;
class QualitySealController;
class TimedOfferController;

/// The seal alone, in its island's colours.
class QualitySealMenu : public TimedOfferMenu {
public:
    struct QualitySealTheme {
        static void Describe(Type<QualitySealTheme>& type);

        std::string descriptionKey;
        Ref<Node> background;
        bool isPremanent = true;
    };

    static void Describe(Type<QualitySealMenu>& type);

    void Refresh() override;

private:
    const TimedOfferController& Offer() const override;
    void InitializeInternal() override;
    /// The current island, or "main" for one without a theme.
    std::string ThemeKey() const;

    Inject<QualitySealController> _qualitySealController;
    Ref<EpicResearchView> _epicResearchView;
    Ref<Label> _descriptionLabel;
    Ref<Node> _permanentLabel;
    Map<std::string, QualitySealTheme> _themes; ///< By island.
};

} // namespace game
