using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Takes an effect from its pool and hands on its object, so that other nodes can move it.</summary>
public sealed class CreateEffectTaskNode : UnitTaskNode
{
    public required EffectPresetSharedVariable Effect { get; init; }

    public required TransformSharedVariable OutputEffect { get; init; }

    public bool PlayEffect { get; init; }

    protected override void OnEnter() =>
        OutputEffect.Value = PlayEffect
            ? Actor.Animator.CreateAndPlayEffect(Effect.Value)?.Object
            : Actor.Animator.CreateEffect(Effect.Value);
}
