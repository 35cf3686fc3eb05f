using Skyline.Units;

namespace Skyline.Ai;

/// <summary>An enemy's current behaviour state.</summary>
public sealed class EnemyBehaviourStateData
{
    public IUnit? Target { get; set; }
}
