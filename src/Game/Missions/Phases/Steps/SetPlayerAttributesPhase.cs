using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>Attributes to give to the player and to take away.</summary>
public sealed class SetPlayerAttributesPhaseConfig : IPhaseConfig
{
    public IReadOnlyList<UnitAttribute> AttributesToAdd { get; init; } = [];

    /// <summary>Removed after the others are added.</summary>
    public IReadOnlyList<UnitAttribute> AttributesToRemove { get; init; } = [];
}

/// <summary>Changes the player's attributes; clearing does not undo it.</summary>
public sealed class SetPlayerAttributesPhase(SetPlayerAttributesPhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<SetPlayerAttributesPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        var attributes = playerProvider.Player!.State.Attributes;
        attributes.TryApply(Config.AttributesToAdd);
        attributes.TryRemove(Config.AttributesToRemove);
        CompletePhase();
    }
}
