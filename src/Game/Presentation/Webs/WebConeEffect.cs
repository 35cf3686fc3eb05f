using System.Collections;
using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Sequences;

namespace Skyline.Presentation.Webs;

/// <summary>The splayed threads that pop open where a strand sticks.</summary>
public sealed class WebConeEffect : Component, IWebConeEffect
{
    private readonly ICoroutineContainer _spawnRoutine = new CoroutineContainer();
    private readonly ICoroutineContainer _despawnRoutine = new CoroutineContainer();

    public required Renderer ConeMesh { get; init; }

    /// <summary>How far the strand's end stays in front of what it sticks to.</summary>
    public float Height { get; init; }

    public float AnimationDuration { get; init; } = 0.1f;

    public WebConeAnimationData SpawnKeys { get; init; } = new(Vector3.Zero, Vector3.One, Curve.Linear((0f, 0f), (1f, 1f)));

    public WebConeAnimationData DestroyKeys { get; init; } = new(Vector3.One, Vector3.Zero, Curve.Linear((0f, 0f), (1f, 1f)));

    public void SetPosition(Vector3 position, Vector3 lookDirection) =>
        Object.SetPlace(position, Maths.LookRotation(lookDirection));

    public void SpawnAnimation()
    {
        if (!Object.IsActive)
        {
            Object.IsActive = true;
            _spawnRoutine.Start(Play(SpawnKeys, AnimationDuration));
        }
    }

    public void DespawnAnimation(float duration)
    {
        if (!_despawnRoutine.IsPlaying)
        {
            _despawnRoutine.Start(Play(DestroyKeys, duration));
        }
    }

    public void SetAlpha(float alpha) => ConeMesh.Values.Set("_Opacity", alpha);

    private IEnumerator Play(WebConeAnimationData keys, float duration) => CoroutineExtention.StartLerp(duration, t =>
    {
        if (IsAlive)
        {
            Object.LocalScale = keys.At(t);
        }
    });
}
