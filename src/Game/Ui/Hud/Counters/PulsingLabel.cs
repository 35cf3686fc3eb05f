using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Hud.Counters;

/// <summary>A label that swells, changes its text at the peak, and shrinks again.</summary>
public sealed class PulsingLabel(Label label)
{
    private readonly CoroutineContainer _pulse = new();

    public Label Label { get; } = label;

    /// <summary>Seconds before the pulse.</summary>
    public float ScaleDelay { get; init; } = 0.25f;

    /// <summary>Seconds for each half of the pulse.</summary>
    public float ScaleTime { get; init; } = 0.1f;

    /// <summary>The scale at the peak.</summary>
    public float ScaleMultiplier { get; init; } = 1.4f;

    /// <summary>Replaces a pulse that is still running, whose text is then never shown.</summary>
    public void Pulse(string text) => _pulse.Start(Animate(text));

    private IEnumerator Animate(string text)
    {
        yield return Wait.Seconds(ScaleDelay);
        yield return CoroutineExtention.StartLerp(ScaleTime, Scale);
        Label.Text = text;
        yield return CoroutineExtention.StartLerp(ScaleTime, t => Scale(1f - t));
    }

    private void Scale(float weight) => Label.Object.LocalScale = new Vector3(Maths.Lerp(1f, ScaleMultiplier, weight));
}
