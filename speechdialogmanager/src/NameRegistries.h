#pragma once
#include "export.h"

// Each gives the name service the names of one kind of identifier, or does nothing when there is no name service.
SPEECH_EXPORT void registerDialogNames();
SPEECH_EXPORT void registerIntentNames();
SPEECH_EXPORT void registerIntentGroupNames();
SPEECH_EXPORT void registerVariantNames();
SPEECH_EXPORT void registerCommandNames();
SPEECH_EXPORT void registerDMEventNames();
SPEECH_EXPORT void registerSDStates();
