namespace Skyline.Ai;

/// <summary>Feature flags for enemy behaviour.</summary>
public interface IEnemyFeatures
{
    bool IsActiveAttackDelay { get; }

    bool IsActiveAttackTokenIcon { get; set; }
}
