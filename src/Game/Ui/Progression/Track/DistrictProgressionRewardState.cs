namespace Skyline.Ui.Progression.Track;

/// <summary>How far the player is from a level's reward.</summary>
public enum DistrictProgressionRewardState
{
    None = 0,
    AvailableForCollect = 1,

    /// <summary>Reached, but an earlier reward has to be collected first.</summary>
    UnavailableForCollect = 2,
    Unavailable = 3,
    Collected = 4,
}
