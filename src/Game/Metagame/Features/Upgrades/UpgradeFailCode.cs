namespace Skyline.Metagame.Features.Upgrades;

/// <summary>Why a hero was not unlocked.</summary>
public enum UpgradeFailCode
{
    Unexpected = 0,
    NotEnoughResources = 1,
    AlreadyMaxLevel = 2,
}
