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
        Add(ControlEvent.Highlighted, Sounds.Hover, HoverVolume);
        Add(ControlEvent.Clicked, Sounds.Press, 1f);
        Add(ControlEvent.Changed, Sounds.Hover, 1f);
    }

    protected override void OnEnabled() => Runtime.Ui.ControlEventRaised += Play;

    protected override void OnDisabled() => Runtime.Ui.ControlEventRaised -= Play;

    private void Add(ControlEvent act, SoundDefinition sound, float volume)
    {
        var source = new SceneObject(sound, Object).Add(new SoundSource
        {
            Clip = sounds.Clips[sound][0],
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
