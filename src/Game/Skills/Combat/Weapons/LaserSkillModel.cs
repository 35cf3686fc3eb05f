using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Settings of a <see cref="LaserSkill"/>.</summary>
public sealed class LaserSkillModel : ActiveSkillModel
{
    /// <summary>Seconds for which the loop animation is held.</summary>
    public float LaserDuration { get; init; }

    /// <summary>The length of the ray that picks the next target.</summary>
    public float LaserDistance { get; init; }

    /// <summary>What that ray can meet.</summary>
    public LayerMask LaserLayer { get; init; }

    public string EnableLaserAnimationEvent { get; init; } = "";

    public string DisableLaserAnimationEvent { get; init; } = "";

    /// <summary>Degrees a second with the stick fully to one side.</summary>
    public float RotationSpeed { get; init; }

    /// <summary>The beam.</summary>
    public EffectPreset? LaserEffect { get; init; }

    /// <summary>Its first attack is the damage of each hit.</summary>
    public required ComboModel Combo { get; init; }

    public AnimatorTriggerInfo AnimationBegin { get; init; } = new();

    public AnimatorTriggerInfo AnimationLoop { get; init; } = new();

    public AnimatorTriggerInfo AnimationComplete { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new LaserSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IInputManager>());
}
