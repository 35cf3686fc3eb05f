using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Services.Audio;
using Skyline.Utilities.Pools;
using Skyline.Utilities.Randomness;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>Spawns flying icons, each with its own random path. Distances are in canvas units.</summary>
public sealed class ResourceParticleAnimationController : Component
{
    private ISoundsManager _sounds = null!;

    public required ProgressivePool ParticlePool { get; init; }

    /// <summary>The least and most seconds of the scatter.</summary>
    public required Vector2 Stage1Duration { get; init; }

    /// <summary>The least and most seconds of the flight.</summary>
    public required Vector2 Stage2Duration { get; init; }

    public required IReadOnlyList<Curve> Stage1Curves { get; init; }

    public required IReadOnlyList<Curve> Stage2Curves { get; init; }

    /// <summary>The sideways swings to choose from; each starts and ends at 0.</summary>
    public required IReadOnlyList<Curve> Stage2TargetCurves { get; init; }

    public float RadiusScale { get; init; } = 2f;

    /// <summary>The scale at the start and at the end of the flight.</summary>
    public required Vector2 Stage2Scale { get; init; }

    /// <summary>The least and greatest sideways swing.</summary>
    public required Vector2 Stage2TargetRange { get; init; }

    public required string LandingSound { get; init; }

    [Inject]
    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    public void CreateParticle(Action arrival, Vector3 sourcePosition, float radius, float angle, Element target, Sprite? icon)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var particle = (ResourceParticle)ParticlePool.Spawn();
        particle.Icon.Element.LayoutNow();
        var pixelsPerUnit = Object.Scale.X;
        particle.Object.Position = sourcePosition;
        particle.ParticleImage = icon;
        particle.Init(Land, new ResourceParticleAnimationConfig
        {
            TargetStage1 = sourcePosition + new Vector3(cos, sin, 0f) * RadiusScale * radius * pixelsPerUnit,
            Stage1Duration = RandomUtility.GetRandom(Stage1Duration),
            Stage1Movement = RandomUtility.GetRandom(Stage1Curves),
            Stage2Duration = RandomUtility.GetRandom(Stage2Duration),
            Stage2Movement = RandomUtility.GetRandom(Stage2Curves),
            Stage2TargetMoveRange = RandomUtility.GetRandom(Stage2TargetRange) * pixelsPerUnit,
            TargetMovement = RandomUtility.GetRandom(Stage2TargetCurves),
            Stage2Scale = Stage2Scale,
            FinalPoint = target,
        });

        void Land()
        {
            if (target.IsRunning)
            {
                _sounds.Play(LandingSound);
            }

            arrival();
        }
    }
}
