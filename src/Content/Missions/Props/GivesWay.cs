using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>
/// Opens a large prop whole as soon as any of it covers the hero or it stands large before the lens, and not at all otherwise: half of it
/// would still fill a quarter of the picture.
/// </summary>
/// <param name="size">Of the prop, which stands on its object's place.</param>
internal sealed class GivesWay(Vector3 size) : Component
{
    private const string Opening = "Opening";

    /// <summary>Metres a second by which the opening grows and closes.</summary>
    private const float Speed = 12f;

    /// <summary>Half of a hero.</summary>
    private const float Margin = 0.4f;

    /// <summary>The part of the way from the lens to the hero within which a prop is large in the picture.</summary>
    private const float LensReach = 0.6f;

    private readonly List<MeshRenderer> _renderers = [];
    private float _opening;

    protected override void OnEnabled()
    {
        Object.CollectInChildren(_renderers, includeInactive: true);
        Open(0f);
    }

    protected override void OnDisabled() => _renderers.Clear();

    protected override void OnAfterCameras()
    {
        var camera = Runtime.Cameras.Output;
        var wanted = camera.Subject is { } subject ? FindOpening(Object.ToLocal(camera.Position), Object.ToLocal(subject)) : 0f;
        if (wanted != _opening)
        {
            Open(Maths.MoveTowards(_opening, wanted, Speed * Runtime.Clock.FrameTime));
        }
    }

    private void Open(float opening)
    {
        _opening = opening;
        foreach (var renderer in _renderers)
        {
            renderer.Values.Set(Opening, opening);
        }
    }

    /// <summary>How far the prop reaches from the line between both points, if it has to open.</summary>
    private float FindOpening(Vector3 eye, Vector3 subject)
    {
        var half = new Vector3(size.X * 0.5f, 0f, size.Z * 0.5f);
        var distance = Vector3.Distance(eye, Vector3.Clamp(eye, -half, half.WithY(size.Y)));
        return distance < Vector3.Distance(eye, subject) * LensReach ? distance + size.Length()
            : Covers(eye, subject) ? size.Length()
            : 0f;
    }

    /// <summary>Whether the line between both points meets the prop.</summary>
    private bool Covers(Vector3 eye, Vector3 subject)
    {
        var reach = new Vector3(size.X * 0.5f + Margin, 0f, size.Z * 0.5f + Margin);
        var (low, high) = ((-reach - eye) / (subject - eye), (reach.WithY(size.Y + Margin) - eye) / (subject - eye));
        var (first, last) = (Vector3.Min(low, high), Vector3.Max(low, high));
        var entry = MathF.Max(first.X, MathF.Max(first.Y, first.Z));
        return entry < 1f && entry < MathF.Min(last.X, MathF.Min(last.Y, last.Z)) && last.X > 0f && last.Y > 0f && last.Z > 0f;
    }
}
