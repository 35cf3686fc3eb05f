using Skyline.Content.Audio;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Gromdar.Effects;

/// <summary>Plays particles while its unit has life steal, and a sound when that begins.</summary>
internal sealed class LifeStealEffect(ParticleEffect particles, SoundDefinition sound) : Component
{
    private IUnit? _unit;

    protected override void OnFrame()
    {
        _unit ??= Object.GetInParents<IUnit>();
        var hasLifeSteal = _unit?.Stats.GetStat(StatsUtility.VAMPIRISM_CHANCE) > 0f;
        if (!hasLifeSteal)
        {
            particles.Stop();
        }
        else if (!particles.IsPlaying)
        {
            particles.Play();
            GlobalAudioPlayer.PlaySFXAtPosition(sound.Key, Object.Position);
        }
    }
}
