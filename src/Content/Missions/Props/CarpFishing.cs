using Skyline.Ai;
using Skyline.Content.City.Water;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Missions.Props;

/// <summary>Rockets that burst in a pond and send its carp flying, as long as anybody with a bazooka is about.</summary>
internal sealed class CarpFishing(IReadOnlyList<ParticleEffect> blast) : Component
{
    private const float FirstBlast = 3.2f;
    private const float Interval = 7f;

    private static readonly ParticleSettings Carp = new()
    {
        Shape = EffectShape.Streak, Burst = 7, Lifetime = (1.5f, 1.9f), Speed = (7f, 10f), Spread = 28f, Size = (0.8f, 1.2f), Radius = 1f,
        Gravity = 11f, Stretch = 0.05f, Colors = new Gradient((0f, Color.Hex(0xF2762E)), (0.95f, Color.Hex(0xF2762E)), (1f, Color.White)),
    };

    private static readonly ParticleSettings Fountain = new()
    {
        Shape = EffectShape.Puff, Burst = 22, Lifetime = (0.8f, 1.3f), Speed = (4f, 10f), Spread = 16f, Size = (0.8f, 1.6f), Radius = 0.8f,
        Gravity = 11f, Colors = new Gradient((0f, Color.White), (0.6f, Color.Hex(0xCFEFF2)), (1f, Color.Hex(0x9AD4DE, 0f))),
    };

    private IActiveEnemyProvider _enemies = null!;
    private double _next;

    /// <summary>Belongs in the middle of a pond.</summary>
    public static ITemplate CreateTemplate() => new Template<CarpFishing>(nameof(CarpFishing), static () =>
    {
        // Particles fly along the forward axis.
        var pond = new SceneObject(nameof(CarpFishing));
        var water = new SceneObject("Water", pond) { LocalRotation = Maths.Euler(-90f, 0f, 0f) };
        ParticleSettings[] plans = [Carp, Fountain, .. WaterEffects.SplashParticles];
        return pond.Add(new CarpFishing([.. plans.Select(plan => water.Add(new ParticleEffect(plan) { PlaysOnEnable = false }))])).Object;
    });

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    protected override void OnFrame()
    {
        var now = Runtime.Clock.GameTime;
        if (!_enemies.ActiveEnemy.Any(static enemy => enemy.Unit.Stats.Preset?.Id == BazookaDefinition.Id))
        {
            _next = now + FirstBlast;
        }
        else if (now >= _next)
        {
            _next = now + Interval;
            foreach (var effect in blast)
            {
                effect.Play();
            }

            GlobalAudioPlayer.PlaySFXAtPosition(WeaponSounds.Explosion.Key, Object.Position);
            GlobalAudioPlayer.PlaySFXAtPosition(WaterEffects.Splash.Key, Object.Position);
        }
    }
}
