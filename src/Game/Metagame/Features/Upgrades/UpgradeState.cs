namespace Skyline.Metagame.Features.Upgrades;

/// <summary>Whether a hero was unlocked.</summary>
public enum UpgradeState
{
    Success = 0,
    Failed = 1,
}
