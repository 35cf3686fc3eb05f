using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The offers made to the player.</summary>
public sealed class OfferSetState
{
    public List<OfferState> Offers { get; set; } = [];

    public Dictionary<OfferId, LogEntry> AcceptLog { get; set; } = [];
}
