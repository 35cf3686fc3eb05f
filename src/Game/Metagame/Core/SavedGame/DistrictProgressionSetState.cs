namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The progressions of all districts.</summary>
public sealed class DistrictProgressionSetState
{
    public List<DistrictProgressionState> Districts { get; set; } = [];
}
