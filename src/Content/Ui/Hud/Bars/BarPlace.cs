using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Units;
using Skyline.Units.Attributes;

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
    private bool _isBoss;

    public override SignRank Rank => _isBoss ? SignRank.BossBar : SignRank.Bar;

    public override void TakePlace()
    {
        if (_health.Opacity < 0.1f)
        {
            Leave();
            return;
        }

        var scale = face.Object.LocalScale.X;
        var (middle, size) = (Space.FromPixels(_view.Object.Position.AsVector2()), face.Size * scale + Frame);
        Settle(Rect.Around(middle + bar.AnchoredPosition * scale, size), Reach * size);
        (face.Shift, group.Opacity) = (Way, Opacity);
    }

    protected override void OnCreated() => (_view, _health) = (Object.GetInParents<HealthBarView>()!, bar.Object.Require<ElementGroup>());

    protected override void OnStarted()
    {
        _isBoss = _view.ViewModel.HeadBone.Value?.GetInParents<IUnit>() is { } unit
            && UnitUtils.HasAttribute(unit, UnitAttributesUtility.Boss);
        if (_isBoss)
        {
            root.SizeDelta = root.SizeDelta with { X = BossWidth / BossScale };
            Object.LocalScale = new Vector3(BossScale);
        }
    }
}
