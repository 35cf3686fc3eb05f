using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>Keeps one bar view for each bar model, and blinks the screen's edges while the player is in danger.</summary>
public sealed class HealthBarSetPopupView : PopupViewBase<HealthBarSetPopupViewModel>
{
    private readonly Dictionary<HealthBarViewModel, HealthBarView> _productViews = [];

    public required BlinkScreenEffect DangerousEffect { get; init; }

    public required SceneObject ParentTransform { get; init; }

    /// <summary>When cleared, a running blink plays to its end.</summary>
    public bool IsDanger
    {
        set
        {
            DangerousEffect.Loop = value;
            if (value)
            {
                DangerousEffect.Blink();
            }
        }
    }

    public void AddUnit(HealthBarViewModel model)
    {
        if (!_productViews.ContainsKey(model))
        {
            _productViews.Add(model, (HealthBarView)ComponentFactory.Build(model, ParentTransform, useDi: true));
        }
    }

    public void RemoveUnit(HealthBarViewModel model)
    {
        if (_productViews.Remove(model, out var view))
        {
            view.Object.Destroy();
        }
    }

    protected override void OnBind()
    {
        foreach (var model in ViewModel.Units)
        {
            AddUnit(model);
        }
    }
}
