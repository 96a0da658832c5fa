/*
 * Shows the stars of a prestige being added to those already held, then closes itself. The UI
 * system's two methods switch the main menu off and on around it. PreShow takes a model with the
 * figures of that moment, Refresh sets the starting picture, and PostShow starts the timed
 * sequence that counts, plays particles and finally hides the menu.
 */
#include "game/features/prestige/ui/StellarResetMenu.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {
namespace {

constexpr float HudReturnSeconds = 0.2f;

} // namespace

// Copies the figures when it is built and keeps no reference to the service. The reset can
// therefore change the service's stars while the menu still counts from the old number.
class StellarResetMenuModel : public IStellarResetMenuModel {
public:
    explicit StellarResetMenuModel(const IPrestigeService& prestige)
        : _bonusPerStar(prestige.GetMultiplierPerPrestigePoint()),
          _currentStars(ToInt(prestige.GetCurrentPrestigePoints())),
          _starsToAdd(ToInt(prestige.GetPrestigePointsForCurrentMoneyAccumulated())) {}

    double BonusPercentagePerStar() const override { return _bonusPerStar; }
    int CurrentStars() const override { return _currentStars; }
    int StarsToAdd() const override { return _starsToAdd; }

private:
    double _bonusPerStar;
    int _currentStars;
    int _starsToAdd;
};

class StellarResetMenuService : public IStellarResetMenuService {
public:
    static void Describe(Type<StellarResetMenuService>& type) { INJECT(_prestigeService); }

    Ref<IStellarResetMenuModel> GetMenuModel() const override { return New<StellarResetMenuModel>(*_prestigeService); }

private:
    Inject<IPrestigeService> _prestigeService;
};
REGISTER(StellarResetMenuService);
BIND_UI_SERVICE(IStellarResetMenuService, StellarResetMenuService);

DESCRIBE(StellarResetMenu) {
    INJECT(_menuService);
    FIELDS(_parallax, _currentStarsLabel, _bonusPercentageLabel, _bonusStarsLabel, _bonusStarsFadeGroup, _particles,
           _sequenceStartDelay, _starsNumbersDuration, _bonusStarsTabFadeDelay, _bonusStarsTabFadeDuration,
           _sequenceEndDelay);
}

Sequence GalvoraUISystem::ShowStellarResetMenu() {
    DisableMainMenu();
    StellarResetMenu& menu = GetMenu<StellarResetMenu>();
    // The node is off between shows, so it has to be switched on before the show starts.
    menu.GetNode().SetActive(true);
    return menu.Show();
}

Sequence GalvoraUISystem::HideStellarResetMenu() {
    const auto onGone = [this] {
        GetMenu<StellarResetMenu>().GetNode().SetActive(false);
        EnableMainMenu();
        ShowMainMenu(HudReturnSeconds);
    };
    // The node goes off and the main menu returns only at the end of the hide, or the menu would
    // vanish before its animation had played.
    return GetMenu<StellarResetMenu>().Hide().AppendCallback({this, onGone});
}

void StellarResetMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _parallax->Initialize();
}

void StellarResetMenu::PreShow() {
    ChangeSortOrder(UILayer(), SortingOrder());
    // Each show needs a new model, as an old one would keep the figures of the previous prestige.
    SetData(_menuService->GetMenuModel());
}

void StellarResetMenu::SetData(const Ref<IStellarResetMenuModel>& model) {
    _model = model;
    Refresh();
}

void StellarResetMenu::Refresh() {
    for (const Ref<ParticleSystem>& particles : _particles) {
        particles->Stop();
        particles->GetNode().SetActive(false);
    }
    // With the full amount still left to add, this shows the state before the count.
    ShowCount(_model->StarsToAdd());
    _currentStarsLabel->SetText(NumberUtils::ToReadableValueDelta(_model->CurrentStars()));
    _bonusStarsFadeGroup->SetAlpha(_model->StarsToAdd() != 0 ? 1 : 0);
}

void StellarResetMenu::PostShow() {
    MarketMenu::PostShow();
    StartSequence();
}

void StellarResetMenu::StartSequence() {
    // Stops a run left over from an earlier show, which would otherwise write to the same labels
    // and hide the menu too soon.
    _sequence.Kill();
    _sequence = NewSequence().AppendInterval(_sequenceStartDelay);
    // Without new stars the count, the particles and the fade are skipped. With the default times
    // the sequence then lasts 0.5 + 1 = 1.5 seconds, against 2.65 with them.
    if (_model->StarsToAdd() > 0) {
        const auto count = [this](int starsLeftToAdd) { ShowCount(starsLeftToAdd); };
        _sequence.Append(Tweens::Between(*this, _model->StarsToAdd(), 0, _starsNumbersDuration, count))
            .AppendCallback({this, &StellarResetMenu::PlayParticles})
            .AppendInterval(_bonusStarsTabFadeDelay)
            .Append(Tweens::Fade(*_bonusStarsFadeGroup, 0, _bonusStarsTabFadeDuration));
    }
    _sequence.AppendInterval(_sequenceEndDelay)
        .AppendCallback({this, &StellarResetMenu::OnSequenceFinished})
        .OnComplete({this, [this] { UiSystem->HideStellarResetMenu(); }});
}

// The argument runs down while the total runs up. With 20 stars held and 5 to add, 5 left shows
// 20, 2 left shows 23 and 0 left shows 25. The sum is made in double, so two large counts cannot
// overflow an int.
void StellarResetMenu::ShowCount(int starsLeftToAdd) {
    const double stars = static_cast<double>(_model->CurrentStars()) + _model->StarsToAdd() - starsLeftToAdd;
    _currentStarsLabel->SetText(NumberUtils::ToReadableValue(stars));
    _bonusPercentageLabel->SetText("+" + ToPercentage(_model->BonusPercentagePerStar() * stars));
    _bonusStarsLabel->SetText(NumberUtils::ToReadableValueDelta(starsLeftToAdd));
}

void StellarResetMenu::PlayParticles() {
    for (const Ref<ParticleSystem>& particles : _particles) {
        particles->GetNode().SetActive(true);
        particles->Play();
    }
}

} // namespace game
