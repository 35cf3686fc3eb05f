using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Where the hero's head and back are in the picture, from its centre, so that a marker leaves them free.</summary>
internal struct HeroOutline
{
    /// <summary>Metres around the line from his hips to his head.</summary>
    private const float Breadth = 0.3f;

    private SceneObject? _hero;
    private SceneObject? _head;
    private SceneObject? _hips;
    private Vector2 _top;
    private Vector2 _bottom;

    /// <summary>0 while he isn't seen.</summary>
    public float Radius { get; private set; }

    public void Update(SceneObject? hero, Camera camera, Vector2 screen)
    {
        if (_hero != hero)
        {
            var animator = hero?.Get<IUnit>()?.Animator;
            (_hero, _head, _hips) = (hero, animator?.GetBone(HumanBone.Head), animator?.GetBone(HumanBone.Hips));
        }

        Radius = 0f;
        if (_head is { IsAlive: true } && _hips is { IsAlive: true } && camera.WorldToViewport(_head.Position) is { Z: > 0f } top)
        {
            _top = ToScreen(top);
            _bottom = ToScreen(camera.WorldToViewport(_hips.Position));
            Radius = Vector2.Distance(_top, ToScreen(camera.WorldToViewport(_head.Position + camera.Right * Breadth)));
        }

        Vector2 ToScreen(Vector3 seen) => (new Vector2(seen.X, seen.Y) - new Vector2(0.5f)) * screen;
    }

    /// <summary>From 0 to 1, how much he hides a point.</summary>
    public readonly float Cover(Vector2 point) =>
        Radius == 0f ? 0f : Maths.InverseLerp(Radius * 1.5f, Radius, To(point).Length());

    /// <summary>From the line between his hips and his head to a point.</summary>
    public readonly Vector2 To(Vector2 point)
    {
        var line = _top - _bottom;
        var share = Vector2.Dot(point - _bottom, line) / MathF.Max(line.LengthSquared(), 1f);
        return point - _bottom - line * Math.Clamp(share, 0f, 1f);
    }
}
