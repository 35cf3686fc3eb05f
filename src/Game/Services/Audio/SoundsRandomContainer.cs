using System.Collections;
using Skyline.Engine.Audio;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Randomness;

namespace Skyline.Services.Audio;

/// <summary>Plays random ambient clips at its position, once or repeatedly, never the same twice in a row.</summary>
public sealed class SoundsRandomContainer : Component
{
    private IRandomService _random = null!;
    private int _lastIndex;

    public required SoundSource Source { get; init; }

    /// <summary>At least one.</summary>
    public required IReadOnlyList<SoundClip> RandomClips { get; init; }

    public bool IsLooping { get; init; }

    /// <summary>Unscaled seconds between sounds.</summary>
    public float RandomTime { get; init; } = 1f;

    /// <summary>How much shorter than <see cref="RandomTime"/> a wait may be.</summary>
    public float MinRandomTime { get; init; }

    /// <summary>How much longer than <see cref="RandomTime"/> a wait may be.</summary>
    public float MaxRandomTime { get; init; }

    public float MinVolume { get; init; } = 1f;

    public float MaxVolume { get; init; } = 1f;

    public float MinPitch { get; init; } = 1f;

    public float MaxPitch { get; init; } = 1f;

    /// <summary>Seconds before each sound.</summary>
    public float PreDelay { get; init; }

    /// <summary>How much shorter than <see cref="PreDelay"/> that may be.</summary>
    public float MinPreDelay { get; init; }

    /// <summary>How much longer than <see cref="PreDelay"/> that may be.</summary>
    public float MaxPreDelay { get; init; }

    protected override void OnStarted()
    {
        // Its sounds come at real times: drawn from the shared generator, they would change gameplay's numbers.
        _random = RandomServiceProvider.Create(RandomServiceProvider.GetDefault().Range(0, int.MaxValue));
        if (IsLooping)
        {
            StartCoroutine(PlayAgainAndAgain());
        }
        else
        {
            PlayRandom();
        }
    }

    private float Draw(float least, float most) => _random.Range(least, most);

    private IEnumerator PlayAgainAndAgain()
    {
        while (true)
        {
            PlayRandom();
            yield return Wait.RealSeconds(Draw(RandomTime - MinRandomTime, RandomTime + MaxRandomTime));
        }
    }

    private void PlayRandom()
    {
        if (RandomClips.Count > 1)
        {
            var index = _random.Range(0, RandomClips.Count - 1);
            _lastIndex = index < _lastIndex ? index : index + 1;
        }

        Source.Volume = Draw(MinVolume, MaxVolume);
        Source.Pitch = Draw(MinPitch, MaxPitch);
        Source.Clip = RandomClips[_lastIndex];
        Source.Play(Draw(PreDelay - MinPreDelay, PreDelay + MaxPreDelay));
    }
}
