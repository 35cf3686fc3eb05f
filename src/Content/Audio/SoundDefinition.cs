using System.Runtime.CompilerServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Audio;
using Skyline.Engine.Audio.Synthesis;
using Skyline.Services.Audio;

namespace Skyline.Content.Audio;

/// <summary>
/// One sound effect: its key and how its variations are synthesised. Declare it as a field of a <see cref="SoundBankAttribute"/> class.
/// </summary>
/// <param name="variations">How many clips to make; frequent sounds need several.</param>
/// <param name="synthesize">Makes the variation with the given index.</param>
/// <param name="key">The field's name.</param>
public sealed class SoundDefinition(int variations, Func<int, AudioBuffer> synthesize, [CallerMemberName] string key = "")
{
    public string Key { get; } = key;

    /// <summary>False for UI sounds, which come from no position and keep their pitch.</summary>
    public bool IsSpatial { get; init; } = true;

    public static implicit operator string(SoundDefinition sound) => sound.Key;

    public static implicit operator SoundKey(SoundDefinition sound) => new(sound.Key);

    /// <summary>The animation event that plays this sound at a time in a clip.</summary>
    public ClipEvent At(float time) => new(time, "PlaySFX", Key);

    internal SoundClip[] CreateClips() =>
        [.. Enumerable.Range(0, variations).Select(i => new SoundClip($"{Key}{i + 1}", 1, () => synthesize(i).Samples.ToArray()))];
}
