using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Indicators;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Turns the arrow of a marker back to the nearer side while its place is behind, as what lies below has its marker down there, too.</summary>
internal sealed class EdgeArrow(Image image, Sprite ahead, Sprite back) : Component
{
    /// <summary>Sine of the angle from straight behind at which it changes sides.</summary>
    private const float Reluctance = 0.1f;

    private IndicatorView? _view;
    private float _side = 1f;

    protected override void OnAfterCameras()
    {
        _view ??= Object.GetInParents<IndicatorView>()!;
        if (_view.ViewModel.Target.Value is not { IsAlive: true } target)
        {
            return;
        }

        var camera = Runtime.Cameras.Output;
        var way = (target.Position - camera.Position).Flat().Normalized();
        var across = Vector3.Dot(way, camera.Right);
        var isBehind = Vector3.Dot(way, camera.Forward.Flat().Normalized()) < -MathF.Abs(across);
        if (MathF.Abs(across) > Reluctance)
        {
            _side = MathF.Sign(across);
        }

        image.Sprite = isBehind ? back : ahead;
        image.Object.LocalScale = new Vector3(isBehind ? _side : 1f, 1f, 1f);
    }
}
