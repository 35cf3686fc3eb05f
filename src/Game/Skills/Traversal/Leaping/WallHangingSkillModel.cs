using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Settings of a <see cref="WallHangingSkill"/>.</summary>
public sealed class WallHangingSkillModel : ActiveSkillModel
{
    public AnimatorTriggerInfo StartLeftHangingAnimation { get; init; } = new();

    public AnimatorTriggerInfo StartRightHangingAnimation { get; init; } = new();

    /// <summary>About how many seconds the grip lasts.</summary>
    public float HangingTime { get; init; }

    /// <summary>Lets the stick start the leap off the wall.</summary>
    public bool EnableAutoJump { get; init; }

    /// <summary>The share of the animation that plays before the stick can start a leap.</summary>
    public float HangingAnimationScale { get; init; } = 0.3f;

    /// <summary>The leap off the wall. Pressing its button renews the grip.</summary>
    public required GromdarJumpSkillModel JumpSkill { get; init; }

    public override IEnumerable<ActiveSkillModel> SubSkills => [JumpSkill];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new WallHangingSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<ICameraManager>(), container.Resolve<IInputManager>());
}
