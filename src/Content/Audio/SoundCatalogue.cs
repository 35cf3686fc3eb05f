using Skyline.Engine.Audio;
using Skyline.Engine.Storage;

namespace Skyline.Content.Audio;

/// <summary>The clips of all sound banks, for one started game.</summary>
/// <param name="cache">Disk cache for the music.</param>
public sealed class SoundCatalogue(AssetCache? cache = null)
{
    private readonly Dictionary<SoundDefinition, SoundClip[]> _clips =
        Definitions().ToDictionary(sound => sound, sound => sound.CreateClips());

    /// <summary>The music of the open city, which loops without a seam.</summary>
    public SoundClip StreetTheme { get; } = new("StreetTheme", 2, Audio.StreetTheme.MakeParts(), cache);

    public IReadOnlyDictionary<SoundDefinition, SoundClip[]> Clips => _clips;

    /// <summary>Synthesises all clips up front in parallel, so that a first play never stalls a frame.</summary>
    public void Compose() =>
        Parallel.ForEach(_clips.Values.SelectMany(static clips => clips).Prepend(StreetTheme), static clip => clip.Generate());

    private static IEnumerable<SoundDefinition> Definitions() =>
        from bank in typeof(SoundCatalogue).Assembly.GetTypes()
        where bank.IsDefined(typeof(SoundBankAttribute), inherit: false)
        from field in bank.GetFields()
        where field.FieldType == typeof(SoundDefinition)
        select (SoundDefinition)field.GetValue(null)!;
}
