using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Settings of a <see cref="GromdarJumpObserverPassiveSkill"/>.</summary>
public sealed class GromdarJumpObserverPassiveSkillModel : PassiveSkillModel
{
    /// <summary>The leap whose button is watched.</summary>
    public required GromdarJumpSkillModel GromdarJump { get; init; }

    /// <summary>Releases a charging leap before an edge.</summary>
    public bool EnableEdgeAutoJump { get; init; }

    /// <summary>How far ahead it looks for the edge.</summary>
    public float DistanceToEdge { get; init; }

    /// <summary>A slower hero just steps off.</summary>
    public float MinimalVelocityToAutoJump { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) =>
        new GromdarJumpObserverPassiveSkill(this, unit, container.Resolve<IInputManager>());
}
