/*
 * Offers two switches about enemies: the attack token icon lives in IEnemyFeatures, while the
 * movement flag is stored in this object.
 */
using Skyline.Ai;
using Skyline.Configuration;
using Skyline.Engine.Debugging;

namespace Skyline.Debugging.Options;

/// <summary>Shows what the enemies are up to.</summary>
[DebugCategory("Enemy", 16)]
public sealed class EnemyCheatOptions(IEnemyFeatures features) : ICheatOptions
{
    [DebugOption("Show Attack Token Icon")]
    public bool IsAttackTokenIconActive { get => features.IsActiveAttackTokenIcon; set => features.IsActiveAttackTokenIcon = value; }

    [DebugOption(order: 1)]
    public bool ShowMovement { get; set; }
}
