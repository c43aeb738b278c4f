#pragma once

// Marks what the dialog manager may use; everything else stays inside the library.
#define SPEECH_EXPORT __attribute__((visibility("default")))
