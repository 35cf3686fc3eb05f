using Skyline.Combat.Projectiles;
using Skyline.Engine.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Services.Audio;
using Skyline.Utilities.Haptics;

namespace Skyline.Combat.Damage;

/// <summary>What a hit shows and plays on the victim's side.</summary>
public sealed record DamageEffects
{
    public bool SlowMotion { get; set; }

    public SlowMotionSettings SlowMotionConfig { get; set; } = new();

    public ZoomSettings Zoom { get; set; } = new();

    public float ShakeCamera { get; set; }

    public int KnockDownAnimationIndex { get; set; }

    /// <summary>Below 0 a random one plays.</summary>
    public int HitAnimationIndex { get; set; } = -1;

    /// <inheritdoc cref="HitAnimationIndex"/>
    public int DeathAnimationIndex { get; set; } = -1;

    /// <summary>Where a shot aims.</summary>
    public HumanBone TargetBone { get; set; }

    public bool ShowFX { get; set; } = true;

    public bool DetachEffect { get; set; }

    public EffectSelector Effect { get; set; } = new(SpawnerConstants.HitEffect);

    public SoundKey Sound { get; set; } = new("");

    public HapticEffectPreset? HapticEffectPreset { get; set; }
}
