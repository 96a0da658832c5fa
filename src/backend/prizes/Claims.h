#pragma once

#include "backend/Commands.h"

namespace backend {

/// Pays what the call claims, unless it has been paid. The game makes a claim again under the same name when it was
/// killed before it had saved, or has never heard the answer; it is then told once more what the claim has brought.
///
/// The parameter "claim" is a kind and a number, such as "PIGGY_BANK_7". Only the latest of a kind is remembered. A
/// call without it pays each time.
void PayOnce(Request& request, const std::function<void()>& pay);

} // namespace backend
