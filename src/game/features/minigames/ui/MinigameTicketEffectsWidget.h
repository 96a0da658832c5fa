/*
 * Declares two widgets: a small one that shows a single change in a ticket count, and the menu's
 * widget, which owns two of those and picks the effect for each event. Callers use the outer one
 * and give amounts without a sign, as the method's name tells gain from loss.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Animator;
class Image;
class Label;
}

namespace game {

class CurrencyRewardsUseCases;
class IResourcesUIService;

/// A "+1" or "-1" that rises from a count of tickets.
class MinigameTicketsDeltaWidget : public BaseWidget {
public:
    static void Describe(Type<MinigameTicketsDeltaWidget>& type);

    void PlayTicketsAddAnimation(const std::string& ticketId, double amount);
    void PlayTicketsSpentAnimation(const std::string& ticketId, double amount);

private:
    // Takes the signed change, unlike the two public methods above.
    void Play(const std::string& ticketId, double delta, const std::string& state);

    Inject<IResourcesUIService> _resourcesUIService;
    Ref<Image> _ticketImage;
    Ref<Label> _ticketsDeltaLabel;
    Ref<Animator> _ticketsDeltaAnimator;
};

/// Shows on the minigame's menu that tickets come and go.
class MinigameTicketEffectsWidget : public BaseWidget {
public:
    static void Describe(Type<MinigameTicketEffectsWidget>& type);

    void PlayGeneralTicketAddAnimation(const std::string& ticketId, double amount);
    void PlayGeneralTicketSpentAnimation(const std::string& ticketId, double amount);
    // Needs the node the tickets come from, because the reward effect starts there.
    void PlaySpecificTicketAddAnimation(const std::string& ticketId, double amount, Node& source);
    void PlaySpecificTicketSpentAnimation(const std::string& ticketId, double amount);
    /// The key trembles, whatever the chest holds.
    void PlayPirateChestOpenedAnimation(bool success);

private:
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Ref<MinigameTicketsDeltaWidget> _generalTicketsDelta;
    Ref<MinigameTicketsDeltaWidget> _specificTicketsDelta;
    Ref<Animator> _ticketsTrackerAnimator;
    Ref<Node> _elementToTremble;
    // These three defaults shape the shake. The strength applies to x and y alike.
    float _pirateTremblingDuration = 0.4f;
    float _pirateTremblingStrength = 25;
    int _pirateTremblingVibrato = 40;
    // Kept between calls so that a new shake can first complete the one before it.
    Tween _trembling;
};

} // namespace game
