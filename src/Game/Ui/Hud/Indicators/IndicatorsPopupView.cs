using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Holds the markers, the zip point's indicator and the guide line of a car chase.</summary>
public sealed class IndicatorsPopupView : PopupViewBase<IndicatorsPopupViewModel>
{
    private readonly Dictionary<string, IndicatorView> _indicators = [];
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

    public void AddIndicator(IndicatorViewModel model)
    {
        if (!_indicators.ContainsKey(model.Id.Value))
        {
            _indicators.Add(model.Id.Value, (IndicatorView)ComponentFactory.Build(model, Markers, useDi: true));
        }
    }

    public void RemoveIndicator(string id)
    {
        if (_indicators.Remove(id, out var view))
        {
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
    }

    protected override void OnAfterCameras()
    {
        if ((_canvas ??= Object.GetInParents<Canvas>()) is not { Size.X: > 0f } canvas)
        {
            return;
        }

        WebIndicatorView.RectTransform.AnchoredPosition =
            Runtime.Cameras.Output.WorldToViewport(WebIndicatorPosition).AsVector2() * canvas.Size;
        if (ViewModel is { CarIndicator.Value: { IsRunning: true } car, ZipButton.Value: { IsRunning: true } button })
        {
            UiLineRenderer.SetPoints(ToLineSpace(car), ToLineSpace(button) + WebChaseIndicatorOffset);
        }
        else
        {
            UiLineRenderer.SetPoints();
        }
    }

    private Vector2 ToLineSpace(Element element) => UiLineRenderer.Object.ToLocal(element.Object.Position).AsVector2();
}
