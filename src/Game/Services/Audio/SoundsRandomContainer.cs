using System.Collections;
using Skyline.Engine.Scenes;
using Skyline.Engine.Sequences;
using Skyline.Engine.Sound;
using Skyline.Utilities.Randomness;

namespace Skyline.Services.Audio;

/// <summary>Lets its place be heard: sounds of a list by chance, never the same twice in a row, once or again and again.</summary>
public sealed class SoundsRandomContainer : Component
{
    private int _lastIndex;

    public required SoundSource Source { get; init; }

    /// <summary>At least one.</summary>
    public required IReadOnlyList<SoundClip> RandomClips { get; init; }

    public bool IsLooping { get; init; }

    /// <summary>The shortest and the longest wait from one sound to the next, in seconds.</summary>
    public (float Least, float Most) Pause { get; init; } = (1f, 1f);

    public (float Least, float Most) Volume { get; init; } = (1f, 1f);

    public (float Least, float Most) Pitch { get; init; } = (1f, 1f);

    /// <summary>Seconds before each sound.</summary>
    public (float Least, float Most) PreDelay { get; init; }

    protected override void OnStarted()
    {
        if (IsLooping)
        {
            StartSequence(PlayAgainAndAgain());
        }
        else
        {
            PlayRandom();
        }
    }

    private static float Draw((float Least, float Most) range) => RandomServiceProvider.GetDefault().Range(range.Least, range.Most);

    private IEnumerator PlayAgainAndAgain()
    {
        while (true)
        {
            PlayRandom();
            yield return Wait.RealSeconds(Draw(Pause));
        }
    }

    private void PlayRandom()
    {
        if (RandomClips.Count > 1)
        {
            var index = RandomServiceProvider.GetDefault().Range(0, RandomClips.Count - 1);
            _lastIndex = index < _lastIndex ? index : index + 1;
        }

        Source.Volume = Draw(Volume);
        Source.Pitch = Draw(Pitch);
        Source.Clip = RandomClips[_lastIndex];
        Source.Play(Draw(PreDelay));
    }
}
