using System.Collections;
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

/// <summary>Changes the player's attributes. A mission that ends before it has taken them away again leaves none behind.</summary>
public sealed class SetPlayerAttributesPhase(SetPlayerAttributesPhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<SetPlayerAttributesPhaseConfig>(config)
{
    private bool _isApplied;

    public override IEnumerator Clear()
    {
        if (_isApplied)
        {
            _isApplied = false;
            playerProvider.Player!.State.Attributes.TryRemove(Config.AttributesToAdd);
        }

        return base.Clear();
    }

    protected override void OnEnter()
    {
        _isApplied = true;
        var attributes = playerProvider.Player!.State.Attributes;
        attributes.TryApply(Config.AttributesToAdd);
        attributes.TryRemove(Config.AttributesToRemove);
        CompletePhase();
    }
}
