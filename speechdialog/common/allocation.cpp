// The whole process allocates through the HMI framework, which keeps account of it.

#include "platform/Hmi.h"
#include "speechdialogmanager/src/export.h"
#include <new>

namespace
{
// Null when there is no memory left. An exception ends the process here.
void* allocate(std::size_t size) noexcept { return HmiDebugAllocate(size); }
void deallocate(void* memory) noexcept { HmiDebugDeallocate(memory); }
} // namespace

SPEECH_EXPORT void* operator new(std::size_t size) { return allocate(size); }
SPEECH_EXPORT void* operator new[](std::size_t size) { return allocate(size); }
SPEECH_EXPORT void operator delete(void* memory) noexcept { deallocate(memory); }
SPEECH_EXPORT void operator delete[](void* memory) noexcept { deallocate(memory); }
SPEECH_EXPORT void operator delete(void* memory, std::size_t) noexcept { deallocate(memory); }
SPEECH_EXPORT void operator delete[](void* memory, std::size_t) noexcept { deallocate(memory); }
