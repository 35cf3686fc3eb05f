using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>Identifies a tactic set among the presets.</summary>
public sealed class MovementTacticConfigId(string? text = "") : TextId<MovementTacticConfigId>(text)
{
    public static explicit operator MovementTacticConfigId(string? text) => new(text);
}
