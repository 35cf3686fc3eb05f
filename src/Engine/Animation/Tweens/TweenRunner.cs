using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Animation.Tweens;

/// <summary>Advances all playing tween sequences once per frame, before coroutines that wait for the same duration resume.</summary>
public sealed class TweenRunner
{
    private readonly List<TweenSequence> _playing = [];

    internal TweenRunner(Runtime runtime) => runtime.On(FramePhase.ClipEvents, Advance);

    internal void Add(TweenSequence sequence)
    {
        if (!_playing.Contains(sequence))
        {
            _playing.Add(sequence);
        }
    }

    private void Advance()
    {
        var count = _playing.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                _playing[i].Advance();
            }
            catch (Exception error)
            {
                _playing[i].Kill();
                Log.Error("A tween", error);
            }
        }

        _playing.RemoveAll(static sequence => !sequence.IsPlaying);
    }
}
