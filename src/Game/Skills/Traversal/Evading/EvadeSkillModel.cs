using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Evading;

/// <summary>How a unit dodges.</summary>
public sealed class EvadeSkillModel : ActiveSkillModel
{
    /// <summary>What decides where to.</summary>
    public enum EvasionType
    {
        InputDirectionBased,
        Random,
    }

    public EvasionType EvadeType { get; init; }

    /// <summary>Metres a second; at 0 the dodge stays in place.</summary>
    public float MoveSpeed { get; init; }

    public float MaxSpeed { get; init; } = 50f;

    /// <summary>The fraction of the animation that the skill lasts.</summary>
    public float SkillDuration { get; init; } = 1f;

    /// <summary>What a target takes that the unit slides into.</summary>
    public DamageObject? ForwardEvadeTargetReaction { get; init; }

    public AnimatorTriggerInfo? ForwardEvadeTargetAnimation { get; init; }

    /// <summary>By the stick's angle to the facing; the first one that fits counts.</summary>
    public List<EvadeDirectionConfig> AngleEvasions { get; init; } = [];

    /// <summary>The chance of sliding into a target.</summary>
    public float ForwardEvadeChance { get; init; } = 1f;

    public List<EvadeDirection> RandomDirections { get; init; } = [];

    public AnimationsPack GroundedAnimations { get; init; } = new();

    public AnimationsPack AirAnimations { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new EvadeSkill(
        unit, this, container.Resolve<ICameraManager>(), container.Resolve<IConfigProviderService>(), container.Resolve<IInputManager>());

    /// <summary>One animation for each direction.</summary>
    public sealed record AnimationsPack
    {
        public AnimatorTriggerInfo BackEvadeAnimation { get; init; } = new();

        public AnimatorTriggerInfo ForwardEvadeAnimation { get; init; } = new();

        public AnimatorTriggerInfo LeftEvadeAnimation { get; init; } = new();

        public AnimatorTriggerInfo RightEvadeAnimation { get; init; } = new();
    }

    /// <summary>What the stick does within a range of angles, in degrees to the right of the facing.</summary>
    public sealed record EvadeDirectionConfig(
        Vector2 Angle, EvadeDirection Direction, float Speed, AnimatorTriggerInfo GroundAnimation, AnimatorTriggerInfo AirAnimation);
}
