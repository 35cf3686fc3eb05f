/*
 * Animates the scale and tint of a cone mesh between two looks. SpawnAnimation and
 * DespawnAnimation start the same lerp with their own keys, each in its own coroutine container,
 * and a call made while that container is still playing is ignored. SetAlpha writes the same tint
 * value directly, so whichever writes last decides the colour.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Webs;

/// <summary>The splayed threads that pop open where a strand sticks.</summary>
public sealed class WebConeEffect : Component, IWebConeEffect
{
    private const string TintColor = "Tint";

    private readonly ICoroutineContainer _spawnRoutine = new CoroutineContainer();
    private readonly ICoroutineContainer _despawnRoutine = new CoroutineContainer();

    public required Renderer ConeMesh { get; init; }

    /// <summary>How far the strand's end stays in front of what it sticks to.</summary>
    public float Height { get; init; }

    public float AnimationDuration { get; init; } = 0.1f;

    public required WebConeAnimationData SpawnKeys { get; init; }

    public required WebConeAnimationData DestroyKeys { get; init; }

    public Vector3 Position => Object.Position;

    public void SetPosition(Vector3 position, Vector3 lookDirection) =>
        Object.SetPositionAndRotation(position, Maths.LookRotation(lookDirection));

    public void SpawnAnimation()
    {
        if (!_spawnRoutine.IsPlaying)
        {
            Object.IsActive = true;
            _spawnRoutine.Start(ConeAnimation(SpawnKeys, AnimationDuration));
        }
    }

    public void DespawnAnimation(float duration)
    {
        if (!_despawnRoutine.IsPlaying)
        {
            _despawnRoutine.Start(ConeAnimation(DestroyKeys, duration));
        }
    }

    public void SetAlpha(float alpha) => ConeMesh.Values.Set(TintColor, Color.White.WithAlpha(alpha));

    private IEnumerator ConeAnimation(WebConeAnimationData keys, float duration) => CoroutineExtention.StartLerp(duration, t =>
    {
        // The coroutine can outlast the component, and a step that comes too late must not touch
        // the object.
        if (IsAlive)
        {
            // The curve's value is clamped to 0..1 between the two keys: at 0.5, scales of 0 and 2
            // give 1, and at 1.2 the second key is used unchanged.
            var key = keys.GetCurrentKey(t);
            Object.LocalScale = key.Scale;
            ConeMesh.Values.Set(TintColor, key.Color);
        }
    });
}
