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
internal sealed class MarkerPin(Element place, Element stem, SceneObject arrow, MarkerCeiling ceiling) : Component
{
    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    /// <summary>From the place up to the icon's centre.</summary>
    private const float Height = 104f;

    /// <summary>From the icon's centre to the farthest part above it.</summary>
    private const float Reach = DistanceGap + 20f;

    /// <summary>Puts the icon beside an enemy's health bar, as his warnings appear above it.</summary>
    private const float BesideBar = 98f;

    /// <summary>Metres from the camera at which an enemy's marker leaves its stem and stands beside his bar.</summary>
    private static readonly (float Near, float Far) BarRange = (18f, 24f);

    private Element? _face;
    private IndicatorView? _view;
    private SceneObject? _target;
    private bool _isEnemy;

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

        var at = place.AnchoredPosition;
        var distance = Vector3.Distance(target.Position, Runtime.Cameras.Output.Position);
        var beside = arrow.IsActive || !_isEnemy ? 0f : Maths.InverseLerp(BarRange.Far, BarRange.Near, distance);
        var rise = MathF.Min(arrow.IsActive ? 0f : Height * (1f - beside), ceiling.At(at.X, canvas.Size) - Reach - at.Y);
        _face.AnchoredPosition = new Vector2(BesideBar * beside, rise);
        stem.AnchoredPosition = new Vector2(0f, rise / 2f);
        stem.SizeDelta = new Vector2(34f, beside > 0f ? 0f : MathF.Max(0f, rise));
    }
}
