using Skyline.Units;

namespace Skyline.Ai;

/// <summary>What an enemy knows at the moment.</summary>
public sealed class EnemyBehaviourStateData
{
    public IUnit? Target { get; set; }
}
