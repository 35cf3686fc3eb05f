using Skyline.Debugging.Replay;

namespace Skyline.Debugging.Snapshots;

/// <summary>A saved game, a random seed and, if recorded, the input that followed.</summary>
public interface IGameSnapshot
{
    string Name { get; }

    /// <summary>A GUID with hyphens.</summary>
    string RandomSeed { get; }

    IReadOnlyDictionary<string, string> PreferencesSnapshot { get; }

    Queue<RawInputAction> InputActions { get; set; }

    /// <summary>For people to read: it is never loaded.</summary>
    string? PlayerState { get; set; }

    /// <inheritdoc cref="PlayerState"/>
    List<string> EnemyState { get; }
}
