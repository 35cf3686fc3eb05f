using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Scenes;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>Keeps the health bar over a head clear of the hero and of other bars, and makes a boss's longer and thicker.</summary>
internal sealed class BarPlace(Element root, Element face, Element bar, ElementGroup group) : WorldSign
{
    private const float BossWidth = 240f;
    private const float BossScale = 1.6f;

    /// <summary>Around the bar itself.</summary>
    private static readonly Vector2 Frame = new(12f, 11f);

    /// <summary>How many times its own size it moves for others.</summary>
    private static readonly Vector2 Reach = new(1.5f, 4f);

    private HealthBarView _view = null!;
    private ElementGroup _health = null!;
    private float _size = 1f;

    public override SignRank Rank => _size > 1f ? SignRank.BossBar : SignRank.Bar;

    public override void TakePlace()
    {
        var middle = Space.FromPixels(_view.Object.Position.AsVector2());
        if (_health.Opacity < 0.1f || !Space.Screen.Contains(middle))
        {
            Leave();
            return;
        }

        var size = face.Size * _size + Frame;
        Settle(Rect.Around(middle + bar.AnchoredPosition * _size, size), Reach * size);
        face.Shift = Offset;
        Object.LocalScale = new Vector3(_size * Scale);
        group.Opacity = Opacity;
    }

    protected override void MoveBehind() => _view.Object.DownOnHierarchy();

    protected override void OnCreated()
    {
        _view = Object.GetInParents<HealthBarView>()!;
        _health = bar.Object.Require<ElementGroup>();
    }

    protected override void OnStarted()
    {
        if (_view.ViewModel.HeadBone.Value?.GetInParents<IUnit>() is { } unit && UnitUtils.HasAttribute(unit, UnitAttributesUtility.Boss))
        {
            _size = BossScale;
            root.SizeDelta = root.SizeDelta with { X = BossWidth / BossScale };
        }
    }
}
