// What the library takes on a head unit. What is loaded counts: the rest can be stripped.

#include <benchmark/benchmark.h>
#include <link.h>
#include <string_view>

static std::size_t loadedBytes()
{
    std::size_t bytes = 0;
    dl_iterate_phdr(
        [](dl_phdr_info* library, std::size_t, void* bytes)
        {
            if (!std::string_view(library->dlpi_name).ends_with("libspeechdialog.so")) return 0;
            for (int i = 0; i < library->dlpi_phnum; ++i)
                if (const auto& part = library->dlpi_phdr[i]; part.p_type == PT_LOAD)
                    *static_cast<std::size_t*>(bytes) = part.p_offset + part.p_filesz;
            return 1;
        },
        &bytes);
    return bytes;
}

static void librarySize(benchmark::State& state)
{
    for (auto _ : state) state.counters["MB"] = double(loadedBytes()) / 1e6;
}
BENCHMARK(librarySize);
