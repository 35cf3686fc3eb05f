/*
 * Describes an animation as tracks, each pairing a curve with an action that writes the curve's
 * value to an element, plus timed events. The builder methods return the clip so calls can be
 * chained, and nearly all tracks go through Add. Sample applies the tracks for a given time; the
 * clip keeps no playback state, so the caller owns the time and raises the events.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Clips;

/// <summary>A UI animation: curves and events over a length in seconds.</summary>
public sealed class UiClip(string name, float length)
{
    private readonly record struct Track(string Element, Action<Element, float> Apply, Curve Curve);

    private readonly List<Track> _tracks = [];
    private readonly List<(float Time, string Name)> _events = [];

    public string Name { get; } = name;

    public float Length { get; } = length;

    public bool Loops { get; init; }

    internal IReadOnlyList<(float Time, string Name)> Events => _events;

    /// <summary>Fades the animated element, or a named descendant.</summary>
    public UiClip Opacity(Curve curve, string element = "") => Add(element, curve, static (e, value) =>
        (e.Object.Get<ElementGroup>() ?? e.Object.Add<ElementGroup>()).Opacity = value);

    public UiClip Scale(Curve curve, string element = "") =>
        Add(element, curve, static (e, value) => e.Object.LocalScale = new Vector3(value, value, 1f));

    /// <summary>Rotates by degrees, counter-clockwise.</summary>
    public UiClip Rotation(Curve curve, string element = "") =>
        Add(element, curve, static (e, value) => e.Object.LocalRotation = Maths.Euler(0f, 0f, value));

    /// <summary>
    /// Replaces only X, so a ShiftY track on the same element keeps its effect.
    /// </summary>
    public UiClip ShiftX(Curve curve, string element = "") =>
        Add(element, curve, static (e, value) => e.Shift = e.Shift with { X = value });

    public UiClip ShiftY(Curve curve, string element = "") =>
        Add(element, curve, static (e, value) => e.Shift = e.Shift with { Y = value });

    /// <summary>Adds a custom track.</summary>
    public UiClip Add(string element, Curve curve, Action<Element, float> apply)
    {
        _tracks.Add(new Track(element, apply, curve));
        return this;
    }

    public UiClip Event(float time, string eventName)
    {
        _events.Add((time, eventName));
        // Keeps events in time order whatever order they were added in; the sort is unstable, so
        // events with equal times have no guaranteed order.
        _events.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        return this;
    }

    internal void Sample(Element root, float time)
    {
        // Tracks apply in the order they were added, so when two write the same property the later
        // one wins.
        foreach (var track in _tracks)
        {
            // An empty name means the animated element itself. Names are looked up on each sample,
            // so descendants may be replaced while the clip plays.
            var element = track.Element.Length == 0 ? root : root.Object.FindDescendant(track.Element)?.Get<Element>();
            if (element is null)
            {
                throw new InvalidOperationException($"The clip '{Name}' moves '{track.Element}', which '{root.Object.Name}' doesn't have.");
            }

            track.Apply(element, track.Curve.Evaluate(time));
        }
    }
}
