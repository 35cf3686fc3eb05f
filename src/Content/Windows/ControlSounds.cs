using Skyline.Content.Sounds;
using Skyline.Engine.Scenes;
using Skyline.Engine.Sound;
using Skyline.Engine.Windows.Controls;
using Skyline.Services.Audio;

namespace Skyline.Content.Windows;

/// <summary>Plays the hover and click sounds of all controls.</summary>
public sealed class ControlSounds(SoundCatalogue sounds) : Component
{
    private const float HoverVolume = 0.5f;

    private readonly Dictionary<ControlAct, SoundSource> _sources = [];

    protected override void OnCreated()
    {
        Add(ControlAct.Approached, SoundName.Hover, HoverVolume);
        Add(ControlAct.Clicked, SoundName.Press, 1f);
        Add(ControlAct.Changed, SoundName.Hover, 1f);
    }

    protected override void OnEnabled() => Runtime.Windows.Acted += Play;

    protected override void OnDisabled() => Runtime.Windows.Acted -= Play;

    private void Add(ControlAct act, string sound, float volume)
    {
        var source = new SceneObject(sound, Object).Add(new SoundSource
        {
            Clip = sounds.Takes[sound][0],
            Volume = volume,
            Group = Runtime.Sound.Group(SoundsManager.SoundsKey),
        });
        Runtime.Scenes.Place(source.Object, Object);
        _sources[act] = source;
    }

    private void Play(Control control, ControlAct act)
    {
        if (_sources.TryGetValue(act, out var source))
        {
            source.Play();
        }
    }
}
