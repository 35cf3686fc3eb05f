/*
 * Holds a snapshot in memory; a replay takes its actions out of InputActions itself, so the queue
 * is empty afterwards.
 */
using Skyline.Debugging.Replay;

namespace Skyline.Debugging.Snapshots;

/// <inheritdoc cref="IGameSnapshot"/>
public sealed record GameSnapshot(IReadOnlyDictionary<string, string> PreferencesSnapshot, string Name, string RandomSeed) : IGameSnapshot
{
    public Queue<RawInputAction> InputActions { get; set; } = [];

    public string? PlayerState { get; set; }

    public List<string> EnemyState { get; } = [];
}
