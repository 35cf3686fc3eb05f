using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Effects;

/// <summary>Lets an effect be heard each time it is shown; late in the frame, because its pool shows it before it is placed.</summary>
internal sealed class EffectSound(string key) : Component
{
    private bool _isDue;

    protected override void OnEnabled() => _isDue = true;

    protected override void OnLateFrame()
    {
        if (_isDue)
        {
            _isDue = false;
            GlobalAudioPlayer.PlaySFXAtPosition(key, Object.Position);
        }
    }
}
