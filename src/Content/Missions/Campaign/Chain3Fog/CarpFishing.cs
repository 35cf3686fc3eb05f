using System.Numerics;
using Skyline.Ai;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Water;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Utilities.Randomness;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>
/// Rockets that burst in a pond as long as anybody with a bazooka is about. The carp fly out, and flop back home over the lawn.
/// </summary>
internal sealed class CarpFishing(SceneObject[] carp, ParticleEffect[] drops, IReadOnlyList<ParticleEffect> blast) : Component
{
    private const float FirstBlast = 3.2f;
    private const float Interval = 7f;
    private const int CarpCount = 6;
    private const float PondRadius = 3.6f;
    private const float Gravity = 11f;

    private static readonly ParticleSettings Fountain = new()
    {
        Shape = EffectShape.Puff, Burst = 22, Lifetime = (0.8f, 1.3f), Speed = (4f, 10f), Spread = 16f, Size = (0.8f, 1.6f), Radius = 0.8f,
        Gravity = 11f, Colors = new Gradient((0f, Color.White), (0.6f, Color.Hex(0xCFEFF2)), (1f, Color.Hex(0x9AD4DE, 0f))),
    };

    private static readonly ParticleSettings Drops = WaterEffects.SplashParticles[0] with { Burst = 16 };

    private readonly Vector3[] _speeds = new Vector3[carp.Length];
    private IActiveEnemyProvider _enemies = null!;
    private double _next;

    /// <summary>Whether they leap for joy.</summary>
    public bool AreFree { get; private set; }

    /// <summary>Belongs in the middle of a pond.</summary>
    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint)
    {
        MeshLods mesh = BuildCarp();
        return new Template<CarpFishing>(nameof(CarpFishing), () =>
        {
            // Particles fly along the forward axis.
            var pond = new SceneObject(nameof(CarpFishing));
            var water = new SceneObject("Water", pond) { LocalRotation = Maths.Euler(-90f, 0f, 0f) };
            ParticleSettings[] plans = [Fountain, .. WaterEffects.SplashParticles];
            SceneObject[] carp =
            [
                .. Enumerable.Range(0, CarpCount).Select(_ => new SceneObject("Carp", pond) { IsActive = false }
                    .Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.012f }).Object),
            ];
            return pond.Add(new CarpFishing(
                carp,
                [.. carp.Select(static fish => fish.Add(new ParticleEffect(Drops) { PlaysOnEnable = false }))],
                [.. plans.Select(plan => water.Add(new ParticleEffect(plan) { PlaysOnEnable = false }))])).Object;
        });
    }

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    /// <summary>From now on, all of them leap out of the water again and again.</summary>
    public void Leap()
    {
        AreFree = true;
        for (var i = 0; i < carp.Length; i++)
        {
            Leap(i);
        }
    }

    protected override void OnFrame()
    {
        var now = Runtime.Clock.GameTime;
        if (AreFree || !_enemies.ActiveEnemy.Any(static enemy => enemy.Unit.Stats.Preset?.Id == BazookaDefinition.Id))
        {
            _next = now + FirstBlast;
        }
        else if (now >= _next)
        {
            _next = now + Interval;
            Blast();
        }

        for (var i = 0; i < carp.Length; i++)
        {
            if (carp[i].IsActive)
            {
                Flop(i, Runtime.Clock.FrameTime);
            }
        }
    }

    private static Mesh BuildCarp()
    {
        Color orange = Color.Hex(0xF2762E), white = Color.Hex(0xF8F2E6);
        var builder = new MeshBuilder { Color = orange }.Sphere(Vector3.Zero, new(0.13f, 0.2f, 0.42f));
        builder.Color = white;
        builder.Sphere(new(0f, 0.06f, 0.08f), new(0.125f, 0.155f, 0.16f)).Sphere(new(0f, -0.04f, -0.2f), new(0.11f, 0.15f, 0.12f));
        builder.Color = orange * 0.85f;
        builder.Bar(new(0f, 0f, -0.36f), new(0f, 0.2f, -0.62f), 0.07f).Bar(new(0f, 0f, -0.36f), new(0f, -0.18f, -0.62f), 0.07f)
            .Bar(new(0f, 0.16f, 0.08f), new(0f, 0.3f, -0.1f), 0.05f);
        builder.Color = Color.Hex(0x221C1C);
        return builder.Sphere(new(0.1f, 0.06f, 0.29f), new(0.035f), 4, 6).Sphere(new(-0.1f, 0.06f, 0.29f), new(0.035f), 4, 6).Build("Carp");
    }

    private void Blast()
    {
        foreach (var effect in blast)
        {
            effect.Play();
        }

        GlobalAudioPlayer.PlaySFXAtPosition(WaterEffects.Splash.Key, Object.Position);
        GlobalAudioPlayer.PlaySFXAtPosition(WeaponSounds.Explosion.Key, Object.Position);
        for (var i = 0; i < carp.Length; i++)
        {
            Throw(i, from: 1f, outward: (3.2f, 5.4f), upward: (8f, 10f));
        }
    }

    private void Leap(int fish)
    {
        Throw(fish, from: 2.4f, outward: (-1.8f, 0.4f), upward: (4f, 6.4f));
        drops[fish].Play();
        GlobalAudioPlayer.PlaySFXAtPosition(WaterEffects.Wade.Key, carp[fish].Position);
    }

    private void Throw(int fish, float from, (float Least, float Most) outward, (float Least, float Most) upward)
    {
        var random = RandomServiceProvider.GetDefault();
        var away = Vector3.Transform(Maths.Forward, Maths.Euler(0f, (fish + random.Range(0f, 1f)) * 360f / carp.Length, 0f));
        _speeds[fish] = away * random.Range(outward.Least, outward.Most) + Maths.Up * random.Range(upward.Least, upward.Most);
        carp[fish].LocalPosition = away * from + Maths.Up * 0.2f;
        carp[fish].IsActive = true;
    }

    /// <summary>Each touch of the lawn is a hop toward the water.</summary>
    private void Flop(int index, float seconds)
    {
        var fish = carp[index];
        ref var speed = ref _speeds[index];
        speed -= Maths.Up * (Gravity * seconds);
        fish.LocalPosition += speed * seconds;
        fish.LocalRotation = Maths.LookRotation(speed.Flat()) * Maths.Euler(-speed.Y * 9f, 0f, fish.LocalPosition.Y < 0.8f ? 80f : 0f);
        if (fish.LocalPosition.Y > 0.1f)
        {
            return;
        }

        if (AreFree)
        {
            Leap(index);
            return;
        }

        var home = -fish.LocalPosition.Flat();
        fish.IsActive = home.Length() > PondRadius;
        fish.LocalPosition = fish.LocalPosition with { Y = 0.1f };
        speed = home.Normalized() * 1.7f + Maths.Up * 3.2f;
    }
}
