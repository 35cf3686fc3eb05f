using Skyline.Units;

namespace Skyline.Ai;

/// <summary>Permission to attack a target.</summary>
public interface IAttackToken
{
    IUnit? Target { get; }
}
