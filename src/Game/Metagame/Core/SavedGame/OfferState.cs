using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>An offer made to the player.</summary>
public sealed class OfferState
{
    public required OfferId Id { get; set; }

    /// <summary>The offer's lifetime.</summary>
    public TimerState Timer { get; set; } = new();

    /// <summary>Whether it was shown without being asked for.</summary>
    public bool IsForciblyShown { get; set; }
}
