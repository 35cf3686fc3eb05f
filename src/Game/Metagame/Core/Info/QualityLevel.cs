namespace Skyline.Metagame.Core.Info;

/// <summary>The graphics quality that a player has chosen.</summary>
public enum QualityLevel
{
    Low = 0,
    Medium = 1,
    High = 2,
}
