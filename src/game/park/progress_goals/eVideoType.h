/*
 * Names the kinds of rewarded video, which serve as keys of the video counts in the play figures
 * and the event record.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// What a rewarded video was watched for.
enum class eVideoType {
    MONEY,
    VISITORS,
    RIDE_SPEED,
    ENTRANCE,
    CINEMA,
    DAILY_PRIZE,
    SEASON_PASS,
    LEVEL_UP_RIDE,
    MULTIPLY_WELCOME_BACK,
    LEVEL_UP_QUEUE,
    LEVEL_UP_EMPLOYEES,
    MONEY_X2,
    RAZUVA_ZAVIVAV_TICKETS
};
// Repeats the list above, so a new value has to be added in both places.
ENUM_NAMES(eVideoType, MONEY, VISITORS, RIDE_SPEED, ENTRANCE, CINEMA, DAILY_PRIZE, SEASON_PASS, LEVEL_UP_RIDE,
           MULTIPLY_WELCOME_BACK, LEVEL_UP_QUEUE, LEVEL_UP_EMPLOYEES, MONEY_X2, RAZUVA_ZAVIVAV_TICKETS);

} // namespace game
