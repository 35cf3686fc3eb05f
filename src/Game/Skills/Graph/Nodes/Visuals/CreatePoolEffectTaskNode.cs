using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Plays a pooled effect, which a <see cref="ReturnEffectTaskNode"/> can end.</summary>
public sealed class CreatePoolEffectTaskNode : UnitTaskNode
{
    public required EffectPresetSharedVariable Effect { get; init; }

    public PoolableEffectSharedVariable OutputEffect { get; init; } = new();

    protected override void OnEnter() => OutputEffect.Value = Actor.Animator.CreateAndPlayEffect(Effect.Value);
}
