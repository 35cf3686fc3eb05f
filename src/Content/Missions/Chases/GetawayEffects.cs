using System.Numerics;
using Skyline.Content.City.Traffic;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.World.Cars;
using Skyline.World.Cars.Parts;

namespace Skyline.Content.Missions.Chases;

/// <summary>Lets a fleeing car smoke by its damage, and its tyres squeal while it is held back.</summary>
internal sealed class GetawayEffects(CarController car, ParticleEffect smoke) : Component
{
    private const double SquealInterval = 0.4;

    private static readonly ParticleSettings Sparks = new()
    {
        Shape = EffectShape.Streak, Rate = 45f, Duration = 1f, IsLooping = true, Lifetime = (0.2f, 0.45f), Speed = (3f, 7f),
        Size = (0.06f, 0.12f), Gravity = 9f, Stretch = 0.05f, Glow = 0.5f,
        Colors = new Gradient((0f, Color.Hex(0xFFF3B0)), (0.6f, Color.Hex(0xFFB02A)), (1f, Color.Hex(0xF0561E, 0f))),
    };

    private static readonly ParticleSettings TyreSmoke = new()
    {
        Shape = EffectShape.Puff, Rate = 14f, Duration = 1f, IsLooping = true, Lifetime = (0.4f, 0.7f), Speed = (0.3f, 1.2f),
        Size = (0.5f, 0.9f), SizeCurve = Curve.Smooth((0f, 0.3f), (1f, 1f)), Spin = 60f, Wind = new Vector3(0f, 0.8f, 0f),
        IsLit = true, StaysAboveOrigin = true,
        Colors = new Gradient((0f, Color.Hex(0xF0EEF2, 0.7f)), (1f, Color.Hex(0xC8C6D0, 0f))),
    };

    private static readonly Gradient Rubber =
        new((0f, Color.Hex(0x1A1A22, 0.55f)), (0.7f, Color.Hex(0x1A1A22, 0.55f)), (1f, Color.Hex(0x1A1A22, 0f)));

    private static readonly ParticleSettings EngineSmoke = TyreSmoke with
    {
        Rate = 50f,
        Lifetime = (0.8f, 1.3f),
        Size = (1.2f, 2f),
        Wind = new Vector3(0f, 5f, 0f),
        SizeCurve = Curve.Smooth((0f, 0.4f), (0.25f, 0.85f), (1f, 1f)),
        Colors = new Gradient((0f, Color.Hex(0x1E1C26)), (0.55f, Color.Hex(0x34323E, 0.85f)), (1f, Color.Hex(0x77747F, 0f))),
    };

    private double _nextSqueal;

    public static void AddTo(CarController car, VehicleShape shape)
    {
        var rear = new Vector3(shape.Width / 2f - 0.08f, 0.04f, -0.31f * shape.Length);
        Vector3[] tyres = [rear, rear with { X = -rear.X }];
        car.Object.Add(new CarStopEffectsComponent(
            car,
            effects: [.. tyres.SelectMany(tyre => new[] { Emitter(Sparks, tyre).Object, Emitter(TyreSmoke, tyre).Object })],
            trails: [.. tyres.Select(tyre => At(tyre).Add(new Trail
            {
                IsFlat = true, Width = 0.26f, Lifetime = 2.5f, Spacing = 0.4f, Colors = Rubber,
            }).Object)]));
        car.Object.Add(new GetawayEffects(car, Emitter(EngineSmoke, new Vector3(0f, 1.1f, shape.Length / 2f - 0.5f))));

        SceneObject At(Vector3 position) => new("Effect", car.Object) { LocalPosition = position };

        ParticleEffect Emitter(ParticleSettings settings, Vector3 position) => At(position).Add(new ParticleEffect(settings));
    }

    protected override void OnFrame()
    {
        var state = car.State;
        var damage = Math.Clamp(1f - (float)state.Health.Value / state.MaxHealth, 0f, 1f);

        // The square root lets the first hit show. A standing car's puffs pile up, so it needs few.
        smoke.EmissionScale = state.IsCrashed ? 0.3f : MathF.Sqrt(damage);
        if (state is { StopForce: > 0f, IsCrashed: false } && Runtime.Clock.GameTime >= _nextSqueal)
        {
            _nextSqueal = Runtime.Clock.GameTime + SquealInterval;
            GlobalAudioPlayer.PlaySFXAtPosition(ChaseSounds.TyreSqueal.Key, Object.Position);
        }
    }
}
