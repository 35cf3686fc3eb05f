using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>Makes the bar over a boss longer and thicker than those of his gang, in a colour of its own.</summary>
internal sealed class BossBar(Element bar) : Component
{
    public const float Width = 240f;

    private const float Scale = 1.6f;

    public static bool Suits(IUnit unit) => UnitUtils.HasAttribute(unit, UnitAttributesUtility.Boss);

    protected override void OnStarted()
    {
        var view = bar.Object.Require<HealthBarView>();
        if (view.ViewModel.HeadBone.Value?.GetInParents<IUnit>() is not { } unit || !Suits(unit))
        {
            return;
        }

        bar.SizeDelta = bar.SizeDelta with { X = Width / Scale };
        Object.LocalScale = new Vector3(Scale);
        view.Configuration = HealthBarStyles.Boss;
        view.HealthView.Reset();
        view.HealthView.SetHealthNoImpact(view.ViewModel.Health.Value);
        view.HealthView.ApplyBaseAlpha();
    }
}
