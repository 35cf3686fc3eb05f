using Skyline.Engine.Animation;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Animation;

/// <summary>The weight of a limb's IK goal.</summary>
public abstract class IKConstraint(Limb goal)
{
    private readonly ICoroutineContainer _setWeightRoutine = new CoroutineContainer();

    /// <summary>Raised when the weight or the goal changes.</summary>
    internal event Action<IKConstraint>? Changed;

    public Limb Goal { get; } = goal;

    /// <summary>0 leaves the limb to its clip, 1 holds it at the goal.</summary>
    public float Weight { get; private set; }

    public void SetWeight(float weight)
    {
        _setWeightRoutine.Stop();
        Apply(weight);
    }

    /// <summary>Fades to a weight over a duration.</summary>
    public void SetWeight(float weight, float duration)
    {
        var start = Weight;
        _setWeightRoutine.Start(CoroutineExtention.StartLerp(duration, t => Apply(start + t * (weight - start))));
    }

    protected void Tell() => Changed?.Invoke(this);

    private void Apply(float weight)
    {
        Weight = weight;
        Tell();
    }
}
