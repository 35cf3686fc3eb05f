using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Flies its object along an arc to a point.</summary>
public sealed class ThrowController : Component
{
    private const float SearchStep = 0.01f;

    private readonly CoroutineContainer _routine = new();

    public bool IsActive => IsAlive && _routine.IsPlaying;

    /// <summary>The landing point of the last throw.</summary>
    public Vector3 Target { get; private set; }

    /// <param name="heightCurve">The arc's height from 0 to 1 over the flight from 0 to 1.</param>
    /// <param name="duration">Seconds for the whole arc.</param>
    /// <param name="height">The height of the arc above the target.</param>
    /// <param name="target">The landing point.</param>
    /// <param name="calculateStartLerp">Skips the part of the arc that lies below the object.</param>
    /// <param name="finalAction">Called on landing, unless the flight was stopped.</param>
    public void Throw(Curve heightCurve, float duration, float height, Vector3 target, bool calculateStartLerp, Action? finalAction)
    {
        Target = target;
        Object.SetParent(null);
        _routine.Start(Fly(Object.Position, calculateStartLerp ? FindStart() : 0f));

        float HeightAt(float t) => target.Y + Math.Clamp(heightCurve.Evaluate(t), 0f, 1f) * height;

        // A hand above the whole arc starts at its peak.
        float FindStart()
        {
            var t = 0f;
            while (t < 1f && HeightAt(t) < Object.Position.Y && HeightAt(t + SearchStep) >= HeightAt(t))
            {
                t += SearchStep;
            }

            return t;
        }

        IEnumerator Fly(Vector3 start, float first)
        {
            for (var t = first; t < 1f;)
            {
                yield return null;
                t = duration > 0f ? t + Runtime.Clock.FrameTime / duration : 1f;
                Object.Position = Vector3.Lerp(start, target, Maths.InverseLerp(first, 1f, t)).WithY(HeightAt(t));
            }

            finalAction?.Invoke();
        }
    }

    protected override void OnDisabled() => _routine.Stop();
}
