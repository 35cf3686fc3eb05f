/*
 * Weighs its clips at the director's time and lets a mixer, which Begin must have created first,
 * turn the weights into the state of the bound strand.
 */
using Skyline.Engine.Timeline;

namespace Skyline.Presentation.Webs.Timeline;

/// <summary>Shows its clips on the bound <see cref="TimelineMathWebController"/>.</summary>
public sealed class MathWebTrack : Track
{
    private MathWebTrackMixer _mixer = null!;

    public List<MathWebClip> Clips { get; init; } = [];

    protected override void Begin() => _mixer = new MathWebTrackMixer([.. Clips.Select(static clip => clip.CreateBehaviour())]);

    protected override void Evaluate(TimelineDirector director)
    {
        if (Binding is not TimelineMathWebController webController)
        {
            return;
        }

        // Weight i belongs to the mixer's input i, so Clips must keep its length and order after
        // Begin.
        Span<float> weights = stackalloc float[Clips.Count];
        for (var i = 0; i < weights.Length; i++)
        {
            weights[i] = Clips[i].Span.WeightAt(director.Time);
        }

        _mixer.ProcessFrame(webController, weights);
    }
}
