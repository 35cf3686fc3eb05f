using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Webs;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Traversal.Zipping;

/// <summary>Settings of the web zip.</summary>
public sealed class WebZipSkillModel : ActiveSkillModel
{
    public required IUnitCondition LaunchCondition { get; init; }

    public required IUnitCondition IsOnPillar { get; init; }

    public required IUnitCondition IsOnAir { get; init; }

    /// <summary>Up to here a zip is a short one.</summary>
    public float ShortDistance { get; init; }

    /// <summary>Seconds in which a strand is drawn in once it has reached the hold.</summary>
    public float WebLifetime { get; init; }

    /// <summary>Lets who still holds the button jump off the hold.</summary>
    public bool ActivatedJump { get; init; }

    public AnimatorTriggerInfo JumpAnimation { get; init; } = new();

    /// <summary>Degrees above level.</summary>
    public float JumpAngle { get; init; }

    public float JumpMinimalSpeed { get; init; }

    /// <summary>The event of the jump's animation at which the feet push off.</summary>
    public string JumpTrigger { get; init; } = "";

    public SoundKey? WebShootSound { get; init; }

    public Vector3 CameraBaseDamping { get; init; }

    public Vector3 CameraZipDamping { get; init; }

    /// <summary>A kind without an entry flies like the first one.</summary>
    public Dictionary<WebZipType, WebZipConfig> ZipVariants { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new WebZipSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IWebPositionProvider>(),
        container.Resolve<IWebHandlesScanner>(), container.Resolve<ICameraManager>(), container.Resolve<IWebSpawner>());
}
