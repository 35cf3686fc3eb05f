using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Animation.Wings;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>Spreads Valdric's wings and stows what he holds while he glides.</summary>
internal sealed class ValdricGear : Component
{
    public const string Shield = "Shield";
    public const string Glider = "Glider";
    public const string Axe = "Axe";
    public const string FurledWings = "Furled wings";

    /// <summary>The animator parameter of the gliding stance.</summary>
    public const string IsGliding = "IsGliding";

    /// <summary>The animation events between which a throw hides the carried shield.</summary>
    public const string ReleaseShield = "releaseShield";

    /// <inheritdoc cref="ReleaseShield"/>
    public const string CatchShield = "catchShield";

    private bool _isGliding;

    private IUnit? Unit => field ??= Object.GetInParents<IUnit>();

    public static void AddTo(SceneObject avatar)
    {
        var animator = avatar.Require<Animator>();
        SceneObject[] tips =
            [new("Wing tip", animator.GetBone(HumanBone.LeftHand)), new("Wing tip", animator.GetBone(HumanBone.RightHand))];
        avatar.Add(new WingsSuit
        {
            CurrentPose = Pose("Current", 0f),
            GlidingPose = Pose("Gliding", 0f),
            AttackUpPose = Pose("Up", -20f),
            AttackDownPose = Pose("Down", 20f),
            CurveAlphaProgress = Curve.Linear((0.3f, 0f), (0.6f, 0.4f), (1.3f, 1f)),
            LeftWingTrails = [tips[0].Add(CreateTrail())],
            RightWingTrails = [tips[1].Add(CreateTrail())],
        });
        avatar.Require<UnitAnimator>().BoneSettings.Add(
            new AnimatorGameObjectSettings(CatchShield, ReleaseShield, avatar.FindDescendant(Shield)!));
        avatar.Add<ValdricGear>();

        WingsPose Pose(string name, float pitch) =>
            new(name, [.. tips.Select(tip => new TransformRotationState(tip) { LocalRotation = Maths.Euler(pitch, 0f, 0f) })]);
    }

    protected override void OnLateFrame()
    {
        if (Unit is null || Unit.State.GlidingInAir == _isGliding)
        {
            return;
        }

        _isGliding = !_isGliding;
        Unit.Animator.SetAnimatorBool(IsGliding, _isGliding);
        Unit.Animator.SetElementState(AvatarMeshElement.Glider, _isGliding);
        Object.FindDescendant(FurledWings)!.IsActive = Object.FindDescendant(Axe)!.IsActive = !_isGliding;
        if (_isGliding)
        {
            GlobalAudioPlayer.PlaySFX(ValdricSounds.WingSnap.Key);
        }
    }

    private static Trail CreateTrail() =>
        new() { Width = 0.07f, Lifetime = 0.3f, Spacing = 0.3f, Colors = new Gradient((0f, Color.White), (1f, Color.White.WithAlpha(0f))) };
}
