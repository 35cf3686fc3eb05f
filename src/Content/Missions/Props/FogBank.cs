using System.Numerics;
using Skyline.Content.City.Lighting;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Props;

/// <summary>The fog over a mission's place, whose clouds go one by one. The city's air clears with them.</summary>
public sealed class FogBank(IReadOnlyList<ParticleEffect> clouds) : Component
{
    private static readonly ParticleSettings Drift = new()
    {
        Shape = EffectShape.Glow, Rate = 2f, Duration = 1f, IsLooping = true, Lifetime = (6f, 9f), Speed = (0.1f, 0.4f), Radius = 17f,
        VerticalSpread = 0f, Size = (7f, 11f), SizeCurve = Curve.Smooth((0f, 0.25f), (1f, 1f)), Spin = 6f,
        Wind = new Vector3(0.5f, 0f, 0.2f),
        Colors = new Gradient(
            (0f, Color.Hex(0xD8E6C8).WithAlpha(0f)), (0.4f, Color.Hex(0xD8E6C8).WithAlpha(0.4f)), (1f, Color.Hex(0xE2F0D2).WithAlpha(0f))),
    };

    private static readonly ParticleSettings Brew = Drift with
    {
        Rate = 2.2f,
        Size = (6f, 9f),
        Radius = 13f,
        Colors = new Gradient(
            (0f, Color.Hex(0x7FD04E).WithAlpha(0f)), (0.4f, Color.Hex(0x8FD85E).WithAlpha(0.55f)), (1f, Color.Hex(0xB8E89A).WithAlpha(0f))),
    };

    private static readonly ParticleSettings Steam = Drift with
    {
        Rate = 9f,
        Lifetime = (4f, 6f),
        Size = (4f, 8f),
        Radius = 12f,
        Colors = new Gradient((0f, Color.White.WithAlpha(0f)), (0.3f, Color.White.WithAlpha(0.65f)), (1f, Color.White.WithAlpha(0f))),
    };

    private CityPalettes _palettes = null!;

    /// <summary>Drifts knee-high over an arena.</summary>
    public static Template<FogBank> CreateGroundFog() => CreateTemplate(Drift, count: 3);

    /// <summary>Thick and fresh from the still.</summary>
    public static Template<FogBank> CreateGreenFog() => CreateTemplate(Brew, count: 4);

    /// <summary>From a still that boils over.</summary>
    public static Template<FogBank> CreateSteam() => CreateTemplate(Steam, count: 2);

    [Inject]
    public void Construct(CityPalettes palettes) => _palettes = palettes;

    /// <param name="share">How much of the fog has gone, 0 to 1.</param>
    public void Clear(float share, float seconds = 4f)
    {
        Lift(share, seconds);
        VisualSetter.Instance!.SetPalette(_palettes.FogWithout(share), seconds);
    }

    /// <summary>Leaves the city's air as it is.</summary>
    public void Lift(float share, float seconds)
    {
        if (!IsRunning)
        {
            return;
        }

        foreach (var cloud in clouds.Take((int)MathF.Round(share * clouds.Count)))
        {
            cloud.Stop();
            var thickness = cloud.Tint.A;
            this.StartLerp(seconds, passed =>
                cloud.Tint = Color.White.WithAlpha(MathF.Min(cloud.Tint.A, thickness * (1f - passed))));
        }
    }

    private static Template<FogBank> CreateTemplate(ParticleSettings cloud, int count) => new(nameof(FogBank), () =>
    {
        var bank = new SceneObject(nameof(FogBank));
        return bank.Add(new FogBank([.. Enumerable.Range(0, count).Select(_ => bank.Add(new ParticleEffect(cloud)))])).Object;
    });
}
