namespace Skyline.Metagame.Core.Info;

/// <summary>Where a mission belongs.</summary>
public enum MissionFamily
{
    Debug = 0,
    Campaign = 1,
    Encounter = 2,
    Side = 3,
}
