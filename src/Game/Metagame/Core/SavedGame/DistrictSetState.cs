namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The city's districts.</summary>
public sealed class DistrictSetState
{
    public List<DistrictState> Districts { get; set; } = [];
}
