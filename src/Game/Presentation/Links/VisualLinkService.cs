/*
 * Draws arcs between two scene objects that grow out of the first and shrink back into it. Spawn
 * sets up a line and registers the link, Despawn only marks it, and OnLateFrame then moves its
 * progress, redraws it or retires it. A retired line waits in a queue and is given to a later
 * Spawn, so a link has no claim on its line once it has ended.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Links;

/// <inheritdoc cref="IVisualLinkService"/>
public sealed class VisualLinkService : Component, IVisualLinkService
{
    private readonly Queue<Line> _cachedLines = [];
    private readonly List<VisualLinkData> _activeLinks = [];

    public IVisualLinkData Spawn(SceneObject from, SceneObject to, VisualLinkConfig config)
    {
        if (!_cachedLines.TryDequeue(out var line))
        {
            line = Runtime.Scenes.Add(new SceneObject("Link"), Object).Add(new Line { Width = 1f });
        }

        line.WidthCurve = config.WidthCurve;
        line.Colors = new Gradient((0f, config.Material.Values.GetColor("Tint", Color.White)));
        line.Glow = config.Material.Values.GetFloat("Glow");

        var link = new VisualLinkData { Line = line, Config = config, From = from, To = to };
        _activeLinks.Add(link);
        return link;
    }

    public void Despawn(IVisualLinkData link)
    {
        if (link is VisualLinkData data)
        {
            data.IsShrinking = true;
        }
    }

    protected override void OnLateFrame()
    {
        // Runs backwards because RemoveAt moves the later links down by one.
        for (var i = _activeLinks.Count - 1; i >= 0; i--)
        {
            var link = _activeLinks[i];
            // A duration of 0 gives a step of 1, which finishes in one frame; 0.5 s at 0.1 s a
            // frame gives 0.2, so five frames.
            var step = link.Config.StartEffectDuration > 0f ? Runtime.Clock.FrameTime / link.Config.StartEffectDuration : 1f;
            link.Progress = Maths.MoveTowards(link.Progress, link.IsShrinking ? 0f : 1f, step);

            // A destroyed line must not enter the queue, or Spawn would hand it out again.
            if (!link.Line.IsAlive)
            {
                _activeLinks.RemoveAt(i);
            }
            else if (!link.From.IsAlive || !link.To.IsAlive || link is { IsShrinking: true, Progress: 0f })
            {
                _activeLinks.RemoveAt(i);
                link.Line.Set();
                _cachedLines.Enqueue(link.Line);
            }
            else
            {
                UpdatePoints(link);
            }
        }
    }

    private static void UpdatePoints(VisualLinkData link)
    {
        // Squaring makes the growth start slowly: half the progress covers a quarter of the way.
        var (start, end, length) = (link.From.Position, link.To.Position, link.Progress * link.Progress);
        // At least two points, so that the division by Length - 1 below can't be by zero.
        Span<Vector3> points = stackalloc Vector3[Math.Max(link.Config.LineCount, 2)];
        for (var i = 0; i < points.Length; i++)
        {
            // The sine follows the place on the whole way, so a growing line traces the final arc:
            // with length 0.25 its tip stands at 0.71 of the amplitude, and with 1 it meets the
            // target.
            var t = length * i / (points.Length - 1);
            points[i] = Vector3.Lerp(start, end, t) + Maths.Up * (link.Config.Amplitude * MathF.Sin(MathF.PI * t));
        }

        link.Line.Set(points);
    }
}
