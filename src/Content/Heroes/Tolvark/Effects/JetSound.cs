using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Content.Heroes.Tolvark.Effects;

/// <summary>Keeps overlapping swells of the jets' roar going while its unit hovers.</summary>
internal sealed class JetSound : Component
{
    private const double Interval = 0.55;

    private IUnit? _unit;
    private double _nextTime;

    protected override void OnFrame()
    {
        _unit ??= Object.GetInParents<IUnit>();
        if (_unit is { State.FloatInAir: true } && Runtime.Clock.GameTime >= _nextTime)
        {
            _nextTime = Runtime.Clock.GameTime + Interval;
            GlobalAudioPlayer.PlaySFX(TolvarkSounds.JetRoar.Key);
        }
    }
}
