using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Holds the markers, the zip point's indicator and the guide line of a car chase.</summary>
public sealed class IndicatorsPopupView : PopupViewBase<IndicatorsPopupViewModel>
{
    private const float BodyHeight = 1.9f;
    private const float BodyWidth = 0.9f;

    private readonly Dictionary<string, IndicatorView> _indicators = [];
    private readonly List<IndicatorView> _inOrder = [];
    private readonly MarkerRoom _room = new();
    private HudObstacles _obstacles = null!;
    private Canvas? _canvas;

    /// <summary>The parent of the markers.</summary>
    public required SceneObject Markers { get; init; }

    public required WebIndicatorView WebIndicatorView { get; init; }

    public required Polyline UiLineRenderer { get; init; }

    /// <summary>Canvas units between the zip button and the end of the guide line.</summary>
    public Vector2 WebChaseIndicatorOffset { get; init; }

    public Vector3 WebIndicatorPosition { get; set; }

    public bool IsWebIndicatorVisible
    {
        set => WebIndicatorView.IsActive = value;
    }

    public bool IsWebIndicatorHasMissionStyle
    {
        set => WebIndicatorView.IsMissionStyle = value;
    }

    [Inject]
    public void Construct(HudObstacles obstacles) => _obstacles = obstacles;

    public void AddIndicator(IndicatorViewModel model)
    {
        if (!_indicators.ContainsKey(model.Id.Value))
        {
            var view = (IndicatorView)ComponentFactory.Build(model, Markers, useDi: false);
            _inOrder.Add(view);
            _indicators.Add(model.Id.Value, view);
        }
    }

    public void RemoveIndicator(string id)
    {
        if (_indicators.Remove(id, out var view))
        {
            _inOrder.Remove(view);
            view.Object.Destroy();
        }
    }

    public void ClearAllIndicators()
    {
        foreach (var view in _indicators.Values)
        {
            view.Object.Destroy();
        }

        _indicators.Clear();
        _inOrder.Clear();
    }

    protected override void OnAfterCameras()
    {
        if ((_canvas ??= Object.GetInParents<Canvas>()) is not { Size.X: > 0f } canvas)
        {
            return;
        }

        PlaceIndicators(canvas, WebIndicatorView.IsRunning ? PlaceReticle(canvas) : null);
        if (ViewModel is { CarIndicator.Value: { IsRunning: true } car, ZipButton.Value: { IsRunning: true } button })
        {
            UiLineRenderer.SetPoints(ToLineSpace(car), ToLineSpace(button) + WebChaseIndicatorOffset);
        }
        else
        {
            UiLineRenderer.SetPoints();
        }
    }

    /// <summary>Returns its place relative to the canvas's centre.</summary>
    private Vector2 PlaceReticle(Canvas canvas)
    {
        var reticle = WebIndicatorView.RectTransform;
        var reach = reticle.Size / 2f;
        reticle.AnchoredPosition = Vector2.Clamp(
            Runtime.Cameras.Output.WorldToViewport(WebIndicatorPosition).AsVector2() * canvas.Size, reach, canvas.Size - reach);
        return reticle.AnchoredPosition - canvas.Size / 2f;
    }

    private void PlaceIndicators(Canvas canvas, Vector2? reticle)
    {
        if (_inOrder.Count == 0)
        {
            return;
        }

        _room.Taken.Clear();
        _obstacles.Collect(canvas, _room.Taken);
        var hero = _inOrder[0].ViewModel.PlayerTransform.Value is { IsAlive: true } player ? FindBody(canvas, player.Position) : null;
        for (var i = 0; i < _inOrder.Count;)
        {
            var view = _inOrder[i];
            view.Follow(canvas, _room, hero, reticle);

            // An expired marker removes itself.
            i += i < _inOrder.Count && _inOrder[i] == view ? 1 : 0;
        }
    }

    /// <summary>Where the hero is, relative to the canvas's centre.</summary>
    private Rect? FindBody(Canvas canvas, Vector3 feet)
    {
        var camera = Runtime.Cameras.Output;
        var middle = feet + Maths.Up * BodyHeight / 2f;
        var center = camera.WorldToViewport(middle);
        if (center.Z <= 0f)
        {
            return null;
        }

        var position = (center.AsVector2() - new Vector2(0.5f)) * canvas.Size;
        var side = ((camera.WorldToViewport(middle + camera.Right * BodyWidth / 2f) - center).AsVector2() * canvas.Size).Length();
        var reach = new Vector2(side, side * BodyHeight / BodyWidth);
        return Rect.Between(position - reach, position + reach);
    }

    private Vector2 ToLineSpace(Element element) => UiLineRenderer.Object.ToLocal(element.Object.Position).AsVector2();
}
