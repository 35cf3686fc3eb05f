using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Animation.Wings;

/// <summary>Bends a pair of wings by how steeply their hero flies, and fades the trails of their tips.</summary>
public sealed class WingsSuit : Component, IWingsSuit
{
    public const string ShowWingsTrigger = "ShowWings";

    /// <summary>Degrees from the horizontal at which an attack pose is fully reached.</summary>
    public float AttackAngle { get; init; } = 45f;

    public required WingsPose GlidingPose { get; init; }

    public required WingsPose AttackUpPose { get; init; }

    public required WingsPose AttackDownPose { get; init; }

    /// <summary>The pose that turns the bones.</summary>
    public required WingsPose CurrentPose { get; init; }

    /// <summary>From a trail's power to its visibility.</summary>
    public required Curve CurveAlphaProgress { get; init; }

    public Trail[] LeftWingTrails { get; init; } = [];

    public ParticleEffect[] LeftWingParticles { get; init; } = [];

    public Trail[] RightWingTrails { get; init; } = [];

    public ParticleEffect[] RightWingParticles { get; init; } = [];

    public float LeftTrailPower
    {
        get;
        set => Fade(LeftWingTrails, LeftWingParticles, field = value);
    }

    public float RightTrailPower
    {
        get;
        set => Fade(RightWingTrails, RightWingParticles, field = value);
    }

    public void SetTilt(Vector3 forward)
    {
        var climb = 90f - Maths.Angle(forward, Maths.Up);
        CurrentPose.Lerp(GlidingPose, climb > 0f ? AttackUpPose : AttackDownPose, Maths.InverseLerp(0f, AttackAngle, MathF.Abs(climb)));
    }

    protected override void OnCreated() => LeftTrailPower = RightTrailPower = 0f;

    private void Fade(Trail[] trails, ParticleEffect[] particles, float power)
    {
        var visibility = CurveAlphaProgress.Evaluate(power);
        foreach (var trail in trails)
        {
            trail.Opacity = visibility;
        }

        foreach (var emitter in particles)
        {
            emitter.EmissionScale = visibility;
        }
    }
}
