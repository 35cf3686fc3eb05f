using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras;

/// <summary>Rolls a camera that stands still about the way it looks.</summary>
public sealed class CameraEulerShaker : Component
{
    private readonly ICoroutineContainer _shakeRoutine = new CoroutineContainer();

    public void Shake(EulerShakeSettings config) =>
        _shakeRoutine.Start(CoroutineExtention.StartLerp(config.Duration, t => Roll(config.RotateCurve.Evaluate(t) * config.Scale)));

    private void Roll(float degrees)
    {
        if (IsAlive)
        {
            Object.LocalRotation = Maths.Euler(Maths.ToEuler(Object.LocalRotation) with { Z = degrees });
        }
    }
}
