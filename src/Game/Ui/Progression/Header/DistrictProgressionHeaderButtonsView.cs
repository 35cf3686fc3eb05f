using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Header;

/// <summary>Builds a tab for each district.</summary>
public sealed class DistrictProgressionHeaderButtonsView : ComponentViewBase<DistrictProgressionHeaderButtonsViewModel>
{
    private readonly Dictionary<DistrictProgressionHeaderButtonViewModel, Component> _buttons = [];

    public required SceneObject ListParent { get; init; }

    public required SceneObject Spacer { get; init; }

    public void AddItem(DistrictProgressionHeaderButtonViewModel item) =>
        _buttons[item] = (Component)ComponentFactory.Build(item, ListParent, useDi: true);

    public void RemoveItem(DistrictProgressionHeaderButtonViewModel item)
    {
        if (_buttons.Remove(item, out var button))
        {
            button.Object.Destroy();
        }
    }

    public void MoveEmptyElementToEnd() => Spacer.SiblingIndex = ListParent.Children.Count - 1;
}
