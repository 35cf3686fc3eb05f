using Skyline.Units;

namespace Skyline.Ai;

/// <summary>The right to attack somebody.</summary>
public interface IAttackToken
{
    IUnit? Target { get; }
}
