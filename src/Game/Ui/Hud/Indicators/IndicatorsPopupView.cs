using System.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Holds the markers, the zip point's indicator and the guide line of a car chase.</summary>
public sealed class IndicatorsPopupView : PopupViewBase<IndicatorsPopupViewModel>
{
    private readonly Dictionary<string, IndicatorView> _indicators = [];
    private readonly List<IndicatorView> _inOrder = [];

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
            var view = (IndicatorView)ComponentFactory.Build(model, Object, useDi: false);
            view.Neighbours = _inOrder;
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
        if (WebIndicatorView.IsRunning && WebIndicatorView.RectTransform.Object.GetInParents<Canvas>() is { } canvas)
        {
            WebIndicatorView.RectTransform.AnchoredPosition =
                Runtime.Cameras.Output.WorldToViewport(WebIndicatorPosition).AsVector2() * canvas.Size;
        }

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
