/*
 * Compares reading the game configuration with reading it and then applying a small remote patch.
 * OnePatch stands in for the remote service: it reports that loading has finished and hands out a
 * constant text, so no network time is measured.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using Skyline.Configuration;
using Skyline.Configuration.Remote;
using Skyline.Content.Configuration;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Json;
using Skyline.Storage;

namespace Skyline.Benchmarks.Game;

/// <summary>
/// What the game configuration costs a start: the first reading in a process, and later ones (see the single iterations).
/// </summary>
[SimpleJob(RunStrategy.ColdStart, launchCount: 1, iterationCount: 10)]
public class GameConfigBenchmark
{
    private const string Patch = """{ "Version": "test", "GameSettings": { "LastPunchTime": 7 } }""";

    [Benchmark]
    public GameConfig Read() => GameConfigDocument.Read();

    [Benchmark]
    public GameConfig ReadAndPatch() =>
        new GameConfigModifier(new JsonSerializer(new DefaultSerializerSettings()), new OnePatch())
            .Modify(GameConfigDocument.Read()).Config;

    private sealed class OnePatch : IRemoteDataService
    {
        public bool IsInitialized => true;

        public bool IsLoadingFinished => true;

        /// <summary>
        /// The key is ignored: whatever is asked for, the answer is the same patch.
        /// </summary>
        public string GetData(string key) => Patch;

        /// <summary>
        /// Throws so that an attempt to load would end the benchmark instead of distorting it.
        /// </summary>
        public Task<DataLoadResult> LoadData(TimeSpan cacheExpiration) => throw new NotSupportedException();
    }
}
