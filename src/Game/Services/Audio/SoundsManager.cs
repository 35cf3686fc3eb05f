using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Sound;
using Skyline.Utilities.Randomness;
using Skyline.Utilities.Scenes;

namespace Skyline.Services.Audio;

/// <inheritdoc cref="ISoundsManager"/>
public sealed class SoundsManager : Singletone<SoundsManager>, ISoundsManager
{
    private static readonly SoundSpace Street = new(Near: 6f, Far: 90f);

    private readonly List<SoundSource> _sources = [];

    /// <summary>For each key the takes that it is drawn from.</summary>
    public IReadOnlyDictionary<string, SoundClip[]> Sounds { get; set; } = new Dictionary<string, SoundClip[]>();

    public void Play(string sfxName) => Play(sfxName, Object.Position, null);

    public void Play(string sfxName, Vector3 position) => Play(sfxName, position, Street);

    private void Play(string sfxName, Vector3 position, SoundSpace? space)
    {
        if (Sounds.GetValueOrDefault(sfxName) is not { Length: > 0 } takes)
        {
            return;
        }

        var source = _sources.Find(static s => !s.IsPlaying) ?? AddSource();
        source.Object.Position = position;
        source.Space = space;
        source.Clip = takes[RandomServiceProvider.GetDefault().Range(0, takes.Length)];
        source.Play();
    }

    private SoundSource AddSource()
    {
        var source = new SceneObject("Sound", Object).Add<SoundSource>();
        source.Group = Runtime.Sound.Group("Sounds");
        _sources.Add(source);
        return source;
    }
}
