using Skyline.Content.Audio;
using Skyline.Engine.Audio;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Services.Audio;

namespace Skyline.Content.Ui.Kit;

/// <summary>Plays the hover and click sounds of all controls.</summary>
public sealed class ControlSounds(SoundCatalogue sounds) : Component
{
    private const float HoverVolume = 0.5f;

    private readonly Dictionary<ControlEvent, SoundSource> _sources = [];

    protected override void OnCreated()
    {
        Add(ControlEvent.Highlighted, SoundName.Hover, HoverVolume);
        Add(ControlEvent.Clicked, SoundName.Press, 1f);
        Add(ControlEvent.Changed, SoundName.Hover, 1f);
    }

    protected override void OnEnabled() => Runtime.Ui.ControlEventRaised += Play;

    protected override void OnDisabled() => Runtime.Ui.ControlEventRaised -= Play;

    private void Add(ControlEvent act, string sound, float volume)
    {
        var source = new SceneObject(sound, Object).Add(new SoundSource
        {
            Clip = sounds.Takes[sound][0],
            Volume = volume,
            Group = Runtime.Audio.Group(SoundsManager.SoundsKey),
        });
        Runtime.Scenes.Add(source.Object, Object);
        _sources[act] = source;
    }

    private void Play(Control control, ControlEvent act)
    {
        if (_sources.TryGetValue(act, out var source))
        {
            source.Play();
        }
    }
}
