using Skyline.Engine.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>All sound clips by key; frequent sounds have several variations.</summary>
public sealed class SoundCatalogue
{
    private readonly Dictionary<string, SoundClip[]> _takes = [];

    public SoundCatalogue()
    {
        Add(SoundName.Step, 5, MoveSounds.Step);
        Add(SoundName.Jump, 3, MoveSounds.Jump);
        Add(SoundName.Land, 3, MoveSounds.Land);
        Add(SoundName.HeavyLand, 2, MoveSounds.HeavyLand);
        Add(SoundName.Whoosh, 3, MoveSounds.Whoosh);
        Add(SoundName.Swish, 4, FightSounds.Swish);
        Add(SoundName.LightStrike, 4, FightSounds.LightStrike);
        Add(SoundName.HeavyStrike, 4, FightSounds.HeavyStrike);
        Add(SoundName.StrandShot, 3, FightSounds.WebShot);
        Add(SoundName.StrandHold, 3, FightSounds.WebAttach);
        Add(SoundName.BodyFall, 3, EventSounds.BodyFall);
        Add(SoundName.HeroDown, 1, _ => EventSounds.HeroDown());
        Add(SoundName.HeroChange, 1, _ => EventSounds.HeroChange());
        Add(SoundName.Heal, 1, _ => EventSounds.Heal());
        Add(SoundName.Splinter, 3, EventSounds.Splinter);
        Add(SoundName.Hover, 1, _ => UiSounds.Hover());
        Add(SoundName.Press, 1, _ => UiSounds.Press());
        Add(SoundName.Back, 1, _ => UiSounds.Back());
    }

    /// <summary>The music of the open city, which loops without a seam.</summary>
    public SoundClip StreetTheme { get; } = new("StreetTheme", 2, Skyline.Content.Audio.StreetTheme.Compose);

    public IReadOnlyDictionary<string, SoundClip[]> Takes => _takes;

    /// <summary>Synthesises all clips up front in parallel, so that a first play never stalls a frame.</summary>
    public void Compose() => Parallel.ForEach(_takes.Values.SelectMany(static takes => takes).Prepend(StreetTheme), static clip => _ = clip.Samples);

    private void Add(string name, int takes, Func<int, AudioBuffer> compose) => _takes[name] =
        [.. Enumerable.Range(0, takes).Select(take => new SoundClip($"{name}{take + 1}", 1, () => compose(take).Samples.ToArray()))];
}
