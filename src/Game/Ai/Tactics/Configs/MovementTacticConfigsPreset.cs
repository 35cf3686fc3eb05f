namespace Skyline.Ai.Tactics.Configs;

/// <summary>The tactic sets that enemies share by key.</summary>
public sealed class MovementTacticConfigsPreset
{
    public List<MovementTacticConfigSet> ConfigSet { get; init; } = [];

    public MovementTacticConfigSet? GetSettings(MovementTacticConfigId configId) => ConfigSet.Find(set => set.Key == (string)configId);
}
