using Skyline.Engine.Animation;
using Skyline.World.Registry;

namespace Skyline.Missions.Phases.Actions;

/// <summary>A tag of the <see cref="IGameObjectRegistry"/> and the trigger to set on its objects.</summary>
public sealed record SetAnimatorTriggerActionConfig(string AnimatorGameObjectName, string TriggerName) : IPhaseActionConfig;

/// <summary>Sets a trigger on the animator of every registered object that has one.</summary>
public sealed class SetAnimatorTriggerAction(SetAnimatorTriggerActionConfig config, IGameObjectRegistry registry)
    : AbstractPhaseAction<SetAnimatorTriggerActionConfig>(config)
{
    public override void Invoke()
    {
        foreach (var target in registry.FindGameObjects(Config.AnimatorGameObjectName))
        {
            target.Get<Animator>()?.SetTrigger(Config.TriggerName);
        }
    }
}
