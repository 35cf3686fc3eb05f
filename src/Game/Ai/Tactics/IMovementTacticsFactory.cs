using Skyline.Ai.Tactics.Configs;

namespace Skyline.Ai.Tactics;

/// <summary>Creates one enemy's tactics, one for each type of configuration.</summary>
public interface IMovementTacticsFactory
{
    /// <summary>The empty tactic for a null configuration; null for one of an unknown type.</summary>
    IMovementTactic? Build(IMovementTacticConfig? config);
}
