using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The value of a progression's counter.</summary>
public sealed class ProgressionCounterState
{
    public required ProgressionCounterId Id { get; set; }

    public int Current { get; set; }
}
