/*
 * Picks, for each frame, the last clip with a weight above zero and sends its state, data, ends
 * and weight to the strand's controller, while the ends seen in a Spawned clip are kept across
 * frames and replace those of a later Destroy clip.
 */
using System.Numerics;

namespace Skyline.Presentation.Webs.Timeline;

/// <summary>Turns the weights of a track's clips into the state of one strand; the last active clip wins.</summary>
public sealed class MathWebTrackMixer(IReadOnlyList<MathWebDirectorBehaviour> inputs)
{
    private readonly MathWebData _defaultData = new();
    private Vector3 _start;
    private Vector3 _finish;

    public void ProcessFrame(TimelineMathWebController webController, ReadOnlySpan<float> weights)
    {
        MathWebDirectorBehaviour? active = null;
        var (start, finish, progress) = (Vector3.Zero, Vector3.Zero, 0f);
        for (var i = 0; i < inputs.Count; i++)
        {
            if (weights[i] <= 0f)
            {
                continue;
            }

            active = inputs[i];
            progress = weights[i];
            // A clip without an anchor keeps the end found by an earlier active clip in this
            // frame, or zero if there was none.
            start = active.SpawnAnchor?.Position ?? start;
            finish = active.ConnectionAnchor?.Position ?? finish;
            if (active.State == WebState.Spawned)
            {
                _start = start;
                _finish = finish;
            }
        }

        if (active?.State == WebState.Destroy)
        {
            start = _start;
            finish = _finish;
        }

        // Init comes first because UpdateProgress reads the data and state it sets; with no active
        // clip, the state None makes it hide the line.
        webController.Init(active?.Behaviour ?? _defaultData, active?.State ?? WebState.None);
        webController.UpdateProgress(active?.ClipDuration ?? 0f, progress, start, finish);
    }
}
