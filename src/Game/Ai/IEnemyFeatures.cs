namespace Skyline.Ai;

/// <summary>Switches of the enemies' behaviour.</summary>
public interface IEnemyFeatures
{
    bool IsActiveAttackDelay { get; }

    bool IsActiveAttackTokenIcon { get; set; }
}
