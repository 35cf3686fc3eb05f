using System.Collections;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras;

/// <summary>Shakes the camera of its object for a moment.</summary>
public sealed class CamShake : Component
{
    private readonly ICoroutineContainer _shakeRouine = new CoroutineContainer();
    private (float Amplitude, float Duration, float Passed) _shake;

    /// <summary>The strength over 0..1 of the shake.</summary>
    public Curve AmplitudeCurve { get; init; } = Curve.Linear((0f, 1f), (1f, 0f));

    public float Time { get; init; } = 0.5f;

    /// <summary>The amplitude for an intensity of 1.</summary>
    public float BaseScale { get; init; } = 2f;

    /// <summary>If false, the frequency scales with the intensity.</summary>
    public bool UseBaseFrequency { get; init; }

    public float BaseFrequency { get; init; } = 2f;

    public void Shake(float intensity) => Shake(intensity, Time);

    /// <summary>Replaces a running shake and reuses its coroutine, because an attack requests one per victim.</summary>
    public void Shake(float intensity, float duration)
    {
        if (intensity <= 0f || Object.Get<VirtualCamera>() is not { } camera)
        {
            return;
        }

        _shake = (BaseScale * intensity, duration, 0f);
        if (!_shakeRouine.IsPlaying)
        {
            _shakeRouine.Start(Play(camera.Noise));
        }
    }

    public void TestShake() => Shake(1f);

    private IEnumerator Play(CameraNoise noise)
    {
        while (_shake.Passed < _shake.Duration)
        {
            noise.Frequency = UseBaseFrequency ? BaseFrequency : _shake.Amplitude;
            noise.Amplitude = _shake.Amplitude * AmplitudeCurve.Evaluate(_shake.Passed / _shake.Duration);
            _shake.Passed += Runtime.Clock.FrameTime;
            yield return null;
        }

        noise.Amplitude = noise.Frequency = 0f;
    }
}
