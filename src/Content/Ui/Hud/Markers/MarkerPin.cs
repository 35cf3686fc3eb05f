using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Hud.Indicators;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>
/// Joins a marker to its place by a stem, as a goal ahead would otherwise lie on the hero's head. Where it would leave the picture, the
/// marker slides down over its place, and where an arrow points the way it needs no stem.
/// </summary>
internal sealed class MarkerPin(Element place, Element stem, SceneObject arrow, MarkerRoom room) : Component
{
    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    /// <summary>From the place up to the icon's centre.</summary>
    private const float Height = 104f;

    /// <summary>From the icon's centre to the farthest part above it.</summary>
    private const float Reach = DistanceGap + 20f;

    /// <summary>Of the widest distance, which is seen whole at the picture's sides.</summary>
    private const float HalfWidth = 60f;

    /// <summary>Puts the icon beside an enemy's health bar, as his warnings appear above it.</summary>
    private const float BesideBar = 98f;

    /// <summary>Metres from the camera at which an enemy's marker leaves its stem and stands beside his bar.</summary>
    private static readonly (float Near, float Far) BarRange = (18f, 24f);

    private Element? _face;
    private IndicatorView? _view;
    private SceneObject? _target;
    private bool _isEnemy;

    /// <summary>Where the icon is, from the screen's centre.</summary>
    public Vector2 Spot { get; private set; }

    public bool IsSeen => _view is { CanvasGroup.Opacity: > 0f };

    protected override void OnAfterCameras()
    {
        _face ??= Object.Require<Element>();
        _view ??= place.Object.Require<IndicatorView>();
        if (place.Canvas is not { } canvas || _view.ViewModel.Target.Value is not { IsAlive: true } target)
        {
            return;
        }

        if (_target != target)
        {
            (_target, _isEnemy) = (target, target.GetInParents<EnemyController>() is not null);
        }

        var (at, edge) = (place.AnchoredPosition, canvas.Size.X / 2f - HalfWidth);
        var top = room.CeilingAt(at.X, canvas.Size) - Reach;
        var distance = Vector3.Distance(target.Position, Runtime.Cameras.Output.Position);
        var beside = _isEnemy && !arrow.IsActive ? Maths.InverseLerp(BarRange.Far, BarRange.Near, distance) : 0f;
        var shift = (at.X + BesideBar > edge ? -BesideBar : BesideBar) * beside;
        var height = arrow.IsActive ? 0f : Height * (1f - beside);
        Spot = new Vector2(Math.Clamp(at.X + shift, -edge, edge), MathF.Min(at.Y + height, top));
        if (beside == 0f)
        {
            Spot = room.Clear(this, Spot);
        }

        var offset = _face.AnchoredPosition = Spot - at;
        var hasStem = !arrow.IsActive && beside == 0f && offset.Y > 0f;
        stem.AnchoredPosition = offset / 2f;
        stem.SizeDelta = hasStem ? new Vector2(34f, offset.Length()) : Vector2.Zero;
        stem.Object.LocalRotation = Maths.Euler(0f, 0f, -MathF.Atan2(offset.X, offset.Y) * Maths.RadiansToDegrees);
    }

    protected override void OnEnabled() => room.Add(this);

    protected override void OnDisabled() => room.Remove(this);
}
