using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Effects;

/// <summary>
/// Plays a sound whenever the effect is shown. Waits until late in the frame, because the pool enables it before positioning it.
/// </summary>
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
