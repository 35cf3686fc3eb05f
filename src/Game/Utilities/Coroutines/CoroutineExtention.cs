using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Coroutines;

/// <summary>Coroutines for delayed calls and lerps. Overloads with an owner start immediately; the others return an enumerator.</summary>
public static class CoroutineExtention
{
    /// <summary>Freezes all running lerps.</summary>
    public static bool IsPaused { get; set; }

    public static IEnumerator WaitAndStart(float time, Action? act) => CallAfter(Wait.Seconds(time), act);

    /// <inheritdoc cref="WaitAndStart(float, Action)"/>
    public static Coroutine WaitAndStart(this Component parent, float time, Action? act) => parent.StartCoroutine(WaitAndStart(time, act));

    public static IEnumerator WaitForRealTimeAndStart(float time, Action? action) => CallAfter(Wait.RealSeconds(time), action);

    /// <summary>With zero frames, the action runs as soon as the coroutine starts.</summary>
    public static IEnumerator WaitForFramesAndStart(int frames, Action? act)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            yield return null;
        }

        act?.Invoke();
    }

    /// <summary>Like <see cref="WaitForFramesAndStart"/>, but never runs the action synchronously.</summary>
    public static IEnumerator WaitForTimerFrameAndStart(int frames, Action? act) => WaitForFramesAndStart(Math.Max(frames, 1), act);

    public static IEnumerator WaitForEndOfFrameAndStart(Action? act) => CallAfter(Wait.EndOfFrame, act);

    /// <inheritdoc cref="WaitForEndOfFrameAndStart"/>
    public static Coroutine WaitEndOfFrameAndStart(this Component parent, Action? act) =>
        parent.StartCoroutine(WaitForEndOfFrameAndStart(act));

    /// <summary>A delayed call that outlives scenes; the container can stop it.</summary>
    public static ICoroutineContainer WaitAndStartInContainer(float time, Action? act)
    {
        var container = new CoroutineContainer();
        container.Start(WaitAndStart(time, act));
        return container;
    }

    /// <summary>Calls back every frame with a progress from exactly 0 to exactly 1, and once more when all is over.</summary>
    public static IEnumerator StartLerp(float time, Action<float>? func, Action? endFunc = null, bool useRealtime = false) =>
        Lerp(time, func, endFunc, useRealtime ? static clock => clock.UnscaledFrameTime : static clock => clock.FrameTime);

    /// <summary>Slow motion doesn't stretch it, but a pause stops it.</summary>
    public static IEnumerator StartUnslowedLerp(float time, Action<float> func) =>
        Lerp(time, func, null, static clock => clock.UnslowedFrameTime);

    /// <inheritdoc cref="StartLerp(float, Action{float}, Action, bool)"/>
    public static Coroutine StartLerp(
        this Component parent, float duration, Action<float>? act, Action? finalFunction = null, bool useRealtime = false) =>
        parent.StartCoroutine(StartLerp(duration, act, finalFunction, useRealtime));

    /// <summary>Reports progress from 0 to 1, each value once during the frame and once after rendering.</summary>
    public static IEnumerator EndOfFrameLerp(float time, Action<float>? func, Action? endFunc = null)
    {
        double timer = 0;
        var t = 0f;
        while (t < 1f)
        {
            if (IsPaused)
            {
                yield return null;
                continue;
            }

            t = Progress(timer, time);
            func?.Invoke(t);
            yield return Wait.EndOfFrame;
            func?.Invoke(t);
            timer += Runtime.Current.Clock.FrameTime;
        }

        endFunc?.Invoke();
    }

    /// <summary>Lets renderers flicker, faster and faster in the first second; in the end all are visible.</summary>
    public static IEnumerator FlickerCoroutine(Renderer[] meshes, float delayBeforeStart, float duration, Action? act = null)
    {
        yield return Wait.Seconds(delayBeforeStart);
        var clock = Runtime.Current.Clock;
        var phase = 0f;
        for (var t = 0f; t < duration && meshes.Length > 0; t += clock.FrameTime)
        {
            var frequency = 15f + 20f * Math.Clamp(1f - MathF.Cos(t * MathF.PI * 0.5f), 0f, 1f);
            phase += frequency * clock.FrameTime;
            Show(meshes, MathF.Sin(phase) > 0f);
            yield return null;
        }

        Show(meshes, true);
        act?.Invoke();
    }

    /// <summary>Replaces the current scene after a while.</summary>
    public static IEnumerator LoadScene(string scene, float delay = 0f)
    {
        if (delay > 0f)
        {
            yield return Wait.Seconds(delay);
        }

        yield return Runtime.Current.Scenes.LoadAsync(scene);
    }

    /// <inheritdoc cref="LoadScene(string, float)"/>
    public static Coroutine LoadScene(this Component parent, string scene, float delay = 0f) =>
        parent.StartCoroutine(LoadScene(scene, delay));

    public static CoroutineSequence SequenceCoroutine(this Component behaviour) => new(behaviour);

    private static IEnumerator CallAfter(Wait wait, Action? act)
    {
        yield return wait;
        act?.Invoke();
    }

    private static IEnumerator Lerp(float time, Action<float>? func, Action? endFunc, Func<Clock, float> frameTime)
    {
        var clock = Runtime.Current.Clock;
        double timer = 0;
        var t = 0f;
        while (t < 1f)
        {
            if (IsPaused)
            {
                yield return null;
                continue;
            }

            t = Progress(timer, time);
            func?.Invoke(t);
            yield return null;
            timer += frameTime(clock);
        }

        endFunc?.Invoke();
    }

    private static float Progress(double timer, float time) => timer + Clock.Tolerance >= time ? 1f : (float)(timer / time);

    private static void Show(Renderer[] meshes, bool isVisible)
    {
        foreach (var mesh in meshes)
        {
            if (mesh.Exists())
            {
                mesh.IsVisible = isVisible;
            }
        }
    }
}
