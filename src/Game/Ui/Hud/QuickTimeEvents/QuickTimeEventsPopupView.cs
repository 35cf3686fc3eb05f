using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.QuickTimeEvents;

/// <summary>Keeps one view for each quick-time button. It is visible from its creation.</summary>
public sealed class QuickTimeEventsPopupView : PopupViewBase<QuickTimeEventsPopupViewModel>
{
    private readonly Dictionary<QTEButtonViewModel, QTEButtonView> _buttons = [];

    public required SceneObject ButtonsParent { get; init; }

    public void AddButton(QTEButtonViewModel model) =>
        _buttons.Add(model, (QTEButtonView)ComponentFactory.Build(model, ButtonsParent, useDi: true));

    public void RemoveButton(QTEButtonViewModel model)
    {
        if (_buttons.Remove(model, out var view))
        {
            view.Object.Destroy();
        }
    }

    protected override void OnBind() => Show(null);
}
