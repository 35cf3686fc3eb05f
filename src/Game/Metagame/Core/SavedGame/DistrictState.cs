using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A city district.</summary>
public sealed class DistrictState
{
    public required DistrictId DistrictId { get; set; }

    /// <summary>Whether the player has been told that the district's track is open.</summary>
    public bool IsTrackAnnounced { get; set; }
}
