using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.SceneTools;

/// <summary>Tumbles its object about a random axis.</summary>
public sealed class RandomRotationUtility : Component
{
    private Vector3 _randomRotation;

    /// <summary>The most degrees a second about each axis.</summary>
    public float Speed { get; init; }

    protected override void OnEnabled()
    {
        var random = RandomServiceProvider.GetGlobal();
        _randomRotation = new Vector3(random.Range(0f, 1f), random.Range(0f, 1f), random.Range(0f, 1f));
    }

    protected override void OnFrame() => Object.LocalRotation *= Maths.Euler(_randomRotation * (Speed * Runtime.Clock.FrameTime));
}
