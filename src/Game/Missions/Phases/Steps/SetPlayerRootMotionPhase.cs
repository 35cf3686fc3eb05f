using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>Whether the player's root motion is disabled.</summary>
public sealed record SetPlayerRootMotionPhaseConfig(bool IsDisable) : IPhaseConfig;

/// <summary>Switches the player's root motion; clearing does not undo it.</summary>
public sealed class SetPlayerRootMotionPhase(SetPlayerRootMotionPhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<SetPlayerRootMotionPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        playerProvider.Player!.Movement.DisableRootMotion = Config.IsDisable;
        CompletePhase();
    }
}
