using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How far a district's progression has come.</summary>
public sealed class DistrictProgressionState : ProgressionState
{
    public required DistrictId DistrictId { get; set; }
}
